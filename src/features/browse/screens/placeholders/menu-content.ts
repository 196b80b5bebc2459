import { config } from '@/platform/config'

const makeItems = (word: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    label: `${word} ${index}`,
    imageUri: `${config.CDN_BASE_URL}images/dog-avatar.png`,
  }))

export type MenuItems = ReturnType<typeof makeItems>

export const makeOffersMenuItems = (count: number) => makeItems('Offer', count)
export const makeBrandMenuItems = (count: number) => makeItems('Brand', count)

/** A menu that leads nowhere yet. */
export const makeHorizontalMenuContent = (itemOnPress: () => void, items: MenuItems) => [
  { items, itemOnPress },
]
