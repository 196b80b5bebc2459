import { Text } from '../text/text'
import { View } from '../view/view'
import { LoadingSpinner } from './loading-spinner'

// A moved box keeps the cover to itself.
const window = { transform: [{ translateX: 0 }] }

export default [
  {
    name: 'over a busy screen',
    element: (
      <View height={400} overflow="hidden" style={window}>
        <Text>The screen stays faintly visible.</Text>
        <LoadingSpinner />
      </View>
    ),
  },
]
