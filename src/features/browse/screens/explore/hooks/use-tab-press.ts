import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

type Tabs = NavigationProp<ParamListBase, string, undefined, never, object, { tabPress: { data: undefined } }>

/** Calls back when the tab that holds this screen is pressed. */
export const useTabPress = (onPress: () => void) => {
  const navigation = useNavigation()
  const handlePress = useEffectEvent(onPress)
  useEffect(() => navigation.getParent<Tabs>()?.addListener('tabPress', () => handlePress()), [navigation])
}
