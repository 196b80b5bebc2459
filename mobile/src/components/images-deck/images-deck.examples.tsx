import { dog } from '../../example-tools/picture'
import { ImagesDeck } from './images-deck'

const none = () => undefined
const actions = {
  imageCardOnPress: none,
  editItemButtonOnPress: none,
  translationStrings: { editItem: 'Edit pet', addItem: 'Add a pet' },
}
const pets = [
  { id: '1', name: 'Biscuit', imageUri: dog },
  { id: '2', name: 'Rex' },
  { id: '3', name: 'Sir Fluffington the Third', imageUri: dog },
]

export default [
  { name: 'three', element: <ImagesDeck data={pets} {...actions} /> },
  { name: 'one', element: <ImagesDeck data={pets.slice(0, 1)} {...actions} /> },
  { name: 'none', element: <ImagesDeck data={[]} {...actions} /> },
]
