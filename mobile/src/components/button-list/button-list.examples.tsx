import { ButtonList } from './button-list'

const labels = ['Dry food', 'Wet food', 'Treats', 'Toys', 'Beds', 'Collars and leads']

export default [{ name: 'scrolls', element: <ButtonList buttonList={labels.map((label) => ({ label }))} /> }]
