import { View } from '../view/view'
import { LocationPin } from './location-pin'

export default [
  {
    name: 'plain, numbered, on a map',
    element: (
      <View row style={{ gap: 24 }}>
        <LocationPin />
        <LocationPin pinSize={30} count={1} />
        <LocationPin pinSize={30} count={12} />
        <LocationPin pinSize={56} count={3} textVariant="subheading" />
        <LocationPin pinSize={56} count={20} textVariant="subheading" />
      </View>
    ),
  },
]
