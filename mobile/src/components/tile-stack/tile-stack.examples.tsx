import { TileStack } from './tile-stack'

const data = [
  { title: 'Vet fees', subtitle: 'Up to £7,000 a year' },
  { title: 'No age limit', subtitle: 'We cover pets of any age from eight weeks' },
  { title: 'Help at any hour', subtitle: 'A vet nurse on the phone' },
]

export default [
  { name: 'column', element: <TileStack data={data} title="Why choose us" /> },
  { name: 'row', element: <TileStack data={data} row button={{ label: 'Get a quote' }} /> },
]
