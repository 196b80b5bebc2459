/*
 * Turns the description of one product into SVG text, as a pack if its kind is one, otherwise by
 * the goods function filed under that kind. The in-use view lays this same drawing over a scene
 * with the animal. That view and the serving view nest whole drawings in one canvas, each given
 * its own corner and size first.
 */
import type { Animal } from './animal-heads.mts'
import { canvas } from './canvas.mts'
import { lighten } from './colour.mts'
import type { FlavourMark } from './flavour-marks.mts'
import { hardGoods } from './goods-hard.mts'
import { softGoods, type Drawing } from './goods-soft.mts'
import { drawPack, isPack, type BrandColours, type PackKind } from './packs.mts'
import { drawScene } from './scenes.mts'

const goods = { ...softGoods, ...hardGoods }

export type PictureKind = PackKind | keyof typeof goods

export type ProductArt = {
  kind: PictureKind
  brand: string
  colours: BrandColours
  animal: Animal
  coat: number
  title: string
  flavour: string
  mark: FlavourMark
  size: string
  /** The colour of things that are not packed. */
  tint: string
}

export const drawProduct = (art: ProductArt): string => {
  if (isPack(art.kind)) return drawPack(art.kind, art)
  const draw: Drawing = goods[art.kind]
  return canvas(draw(art.tint, art.animal))
}

/**
 * Only the first width and height pair is rewritten, because the pattern has no g flag, so sizes
 * further inside stay as they are.
 */
const placed = (picture: string, x: number, y: number, size: number) =>
  picture.replace(/ width="\d+" height="\d+"/, ` x="${x}" y="${y}" width="${size}" height="${size}"`)

/** The product beside the animal that it is for. */
export const drawInUse = (art: ProductArt): string => {
  const colour = lighten(isPack(art.kind) ? art.colours.accent : art.tint, 0.45)
  const scene = drawScene({
    width: 600,
    height: 600,
    colour,
    cast: [[art.animal, 0.3, 0.68, art.coat]],
    place: isPack(art.kind) ? 'home' : 'garden',
  })
  // Later elements paint over earlier ones, so the product must come second. It spans 264 to 594
  // across and 248 to 578 down, inside the 600 square.
  return canvas(placed(scene, 0, 0, 600) + placed(drawProduct(art), 264, 248, 330))
}

/** What is in the pack, served. */
export const drawServing = (art: ProductArt): string =>
  canvas(
    `<rect width="600" height="600" fill="${lighten(art.colours.accent, 0.7)}"/><path d="M0 400H600V600H0Z" fill="${lighten(art.colours.accent, 0.45)}"/>${placed(canvas(goods.bowl(art.colours.main, art.animal)), 40, 60, 520)}`,
  )
