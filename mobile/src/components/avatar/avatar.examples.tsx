import { picture } from '../../example-tools/picture'
import { View } from '../view/view'
import { Avatar } from './avatar'

export default [
  {
    name: 'photo, chosen, icon, icon chosen',
    element: (
      <View row wrap style={{ gap: 16 }}>
        <Avatar size={96} imageURI={picture()} label="Biscuit" onPress={() => undefined} />
        <Avatar
          size={96}
          imageURI={picture('#FFE3EC', '#B01E57')}
          label="Mabel"
          isSelected
          onPress={() => undefined}
        />
        <Avatar size={96} label="Add a photo" />
        <Avatar size={96} isSelected onPress={() => undefined} label="Chosen" />
      </View>
    ),
  },
]
