import { sanitizeColors } from '../utilities/sanitize-colors'

/** Every colour of the design system. `{c.group.leaf}` takes the value of another leaf of the table. */
export const colours = sanitizeColors({
  brand: {
    light: { value: '#F0FFF0' },
    base: { value: '#00AA28' },
    hover: { value: '#00871E' },
    dark: { value: '#002828' },
  },
  subscription: {
    light: { value: '#F2F0FF' },
    base: { value: '#5537CD' },
    hover: { value: '#3C28A0' },
    dark: { value: '#2B1D73' },
  },
  health: {
    base: { value: '#E5F9F9' },
  },
  promotion: {
    light: { value: '#FFF0F2' },
    base: { value: '#E02440' },
    hover: { value: '#821425' },
    dark: { value: '#4D0913' },
  },
  success: {
    light: { value: '{c.brand.light}' },
    base: { value: '{c.brand.base}' },
  },
  action: {
    light: { value: '#F0FEFF' },
    base: { value: '#0059AB' },
  },
  warning: {
    light: { value: '#FFFCE5' },
    base: { value: '#FFE433' },
  },
  error: {
    light: { value: '#FFF0F0' },
    base: { value: '#D92A21' },
  },
  flavours: {
    beige: { value: '#F0E6DC' },
    'off-white': { value: '#FFFAF5' },
    'warm-grey': { value: '#F0E6DC' },
    lime: { value: '#C3EB32' },
  },
  neutral: {
    black: { value: '#2A2A2A' },
    charcoal: { value: '#525252' },
    silver: { value: '#757575' },
    ash: { value: '#A8A8A8' },
    smoke: { value: '#D6D6D6' },
    snow: { value: '#F9F9F9' },
    white: { value: '#FFFFFF' },
  },
  accent: {
    light: { value: '#EBFAFF' },
    dark: { value: '#073236' },
  },
  categories: {
    whale: { value: '#E6FDFF' },
    beetle: { value: '#F5E6FF' },
    labrador: { value: '#FFFADB' },
    robin: { value: '#FFE7E6' },
  },
  petplan: {
    base: { value: '#0052A4' },
    light: { value: '#91C9EE' },
    green: { value: '#9DD29C' },
    'green-dark': { value: '#3E852E' },
    'green-light': { value: '#EDF2EB' },
    orange: { value: '#F5833E' },
    purple: { value: '#662D91' },
    'purple-light': { value: '#EFEAF3' },
    hover: { value: '#f37021' },
  },
})
