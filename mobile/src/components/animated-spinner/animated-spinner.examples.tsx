import { View } from '../view/view'
import { AnimatedSpinner } from './animated-spinner'

export default [
  {
    name: 'over the window',
    element: (
      // A moved box keeps the cover to itself.
      <View height={400} overflow="hidden" style={{ transform: [{ translateX: 0 }] }}>
        <AnimatedSpinner />
      </View>
    ),
  },
]
