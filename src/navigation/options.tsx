/*
 * Holds the shared defaults of the stacks and of the tab bar; a screen's own options win over
 * them.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { colours } from '@/components/design-system'

import { MainHeader } from './headers/main-header'

/** What every stack starts from. */
export const globalStackOptions: NativeStackNavigationOptions = {
  // A custom header takes the place of the native bar, so the colours below reach MainHeader only
  // through its props.
  header: (props) => <MainHeader {...props} />,
  headerStyle: { backgroundColor: colours.brand.dark.value },
  headerTintColor: colours.neutral.white.value,
  headerBackVisible: true,
  animation: 'fade',
}

/**
 * The tab navigator puts its computed height after tabBarStyle in an array, which keeps the border
 * set here.
 */
export const globalTabsOptions: BottomTabNavigationOptions = {
  headerShown: false,
  // The icon draws the label too.
  tabBarShowLabel: false,
  tabBarLabelPosition: 'below-icon',
  tabBarIconStyle: { width: '100%', height: '100%' },
  tabBarHideOnKeyboard: true,
  tabBarBadgeStyle: { backgroundColor: colours.action.base.value },
  tabBarStyle: { borderTopColor: colours.neutral.smoke.value, borderTopWidth: 1 },
}
