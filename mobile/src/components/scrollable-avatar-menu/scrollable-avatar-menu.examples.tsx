import { picture } from '../../example-tools/picture'
import { ScrollableAvatarMenu } from './scrollable-avatar-menu'

const labels = ['Dog', 'Cat', 'Small animals', 'Fish', 'Birds', 'Reptiles']

export default [
  {
    name: 'departments',
    element: <ScrollableAvatarMenu items={labels.map((label) => ({ label, imageUri: picture() }))} />,
  },
]
