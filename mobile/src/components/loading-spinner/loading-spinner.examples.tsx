import { Text } from '../text/text'
import { View } from '../view/view'
import { LoadingSpinner } from './loading-spinner'

export default [
  {
    name: 'over a busy screen',
    element: (
      <View height={844} overflow="hidden">
        <Text>The screen stays faintly visible.</Text>
        <LoadingSpinner />
      </View>
    ),
  },
]
