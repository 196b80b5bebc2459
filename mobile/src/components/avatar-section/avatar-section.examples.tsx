import { picture } from '../../example-tools/picture'
import { colours } from '../../tokens/colours'
import { Text } from '../text/text'
import { View } from '../view/view'
import { AvatarSection } from './avatar-section'

export default [
  {
    name: 'adviser',
    element: (
      <View marginTop={30}>
        <AvatarSection image={{ uri: picture() }} bgColor={colours.categories.labrador.value}>
          <Text style={{ paddingBottom: 20 }}>Most puppies need a flea treatment every month.</Text>
        </AvatarSection>
      </View>
    ),
  },
]
