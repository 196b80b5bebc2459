import { ButtonList } from './button-list'

const labels = ['Dry food', 'Wet food', 'Treats', 'Toys', 'Beds', 'Collars and leads']

const list = (names: string[]) => <ButtonList buttonList={names.map((label) => ({ label }))} />

export default [
  { name: 'scrolls', element: list(labels) },
  { name: 'one', element: list(['Dry food']) },
  { name: 'a hundred', element: list(Array.from({ length: 100 }, (_, index) => `Range ${index + 1}`)) },
]
