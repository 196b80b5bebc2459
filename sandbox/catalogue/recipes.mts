/*
 * Named recipes, grouped by theme, are each paired with the mark for their pack, and several
 * recipes may share one mark.
 */
import type { FlavourMark } from '../pictures/flavour-marks.mts'

/** Recipes that several ranges share, with the mark that their pack shows. */
type Recipes = Record<string, FlavourMark>

export const meats: Recipes = {
  'Chicken & Rice': 'chicken',
  'Lamb & Barley': 'lamb',
  'Salmon & Potato': 'salmon',
}
/**
 * Turkey carries the chicken mark, so a mark need not name the meat.
 */
export const farm: Recipes = {
  'Turkey & Cranberry': 'chicken',
  'Duck & Parsnip': 'duck',
  'Beef & Carrot': 'beef',
}
export const sea: Recipes = { 'Ocean Fish': 'fish', 'Salmon & Trout': 'salmon', 'Tuna & Prawn': 'fish' }
export const homely: Recipes = {
  'Chicken Casserole': 'chicken',
  'Beef Stew': 'beef',
  'Lamb Hotpot': 'lamb',
  'Fisherman’s Pie': 'fish',
}
