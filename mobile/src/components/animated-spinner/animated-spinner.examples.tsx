import { View } from '../view/view'
import { AnimatedSpinner } from './animated-spinner'

export default [
  {
    name: 'over the window',
    element: (
      <View height={844} overflow="hidden">
        <AnimatedSpinner />
      </View>
    ),
  },
]
