import type { Animal } from './animal-heads.mts'
import { canvas } from './canvas.mts'
import type { FlavourMark } from './flavour-marks.mts'
import { hardGoods } from './goods-hard.mts'
import { softGoods } from './goods-soft.mts'
import type { Drawing } from './goods-soft.mts'
import { drawPack, isPack, type BrandColours, type PackKind } from './packs.mts'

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
