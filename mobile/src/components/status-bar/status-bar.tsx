import { StatusBar as PlatformStatusBar } from 'react-native'

import { colours } from '../../tokens/colours'
import { View } from '../view/view'

/** Dark signs on white, throughout the app. */
export const StatusBar = () => (
  <View bgColor={colours.neutral.white.value} testID="Status-Bar">
    <PlatformStatusBar animated={false} barStyle="dark-content" showHideTransition="none" />
  </View>
)
