import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  CommonActions,
  TabActions,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native'
import type { ComponentType } from 'react'
import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'

import { TabBarIcon, useIsLow, useNormalize, View, type IconName } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { globalTabsOptions } from '../options'
import { useInitialScreen } from '../preloaded-screens'
import { rememberPages } from '../router-rules'
import type { BottomTabsParams } from '../routes'
import { firstScreenOf } from '../way-to'
import type { StackProps } from './create-stack'
import { BookingsStack, HomeStack, MyPetsStack, ShopStack, SupportStack } from './tab-stacks'

// Browsers leave this off; the keyboard would then reach the screens of every tab.
enableScreens()

export const Tab = createBottomTabNavigator<BottomTabsParams, 'tabs'>()

type TabEntry = {
  name: keyof BottomTabsParams
  stack: ComponentType<never>
  testID: string
  icon: IconName
  label: string
}

const tabs: TabEntry[] = [
  { name: 'HomeStack', stack: HomeStack, testID: 'home-tab', icon: 'HomeOutline', label: 'home' },
  { name: 'ShopStack', stack: ShopStack, testID: 'shop-tab', icon: 'Browse', label: 'shop' },
  { name: 'MyPetsStack', stack: MyPetsStack, testID: 'my-pets-tab', icon: 'MyPets', label: 'myPets' },
  {
    name: 'BookingsStack',
    stack: BookingsStack,
    testID: 'bookings-tab',
    icon: 'Calendar',
    label: 'bookings',
  },
  { name: 'SupportStack', stack: SupportStack, testID: 'support-tab', icon: 'Support', label: 'support' },
]

/** It grows a little with a phone's width, and no further in a larger window. */
const tallestBar = 64
/** Where the labels stand beside their icons. */
const lowBar = 44

export const useBottomTabNavigator = () => {
  const { bottom } = useSafeAreaInsets()
  const normalize = useNormalize('width', 0.2)
  const height = (useIsLow() ? lowBar : Math.min(normalize(60), tallestBar)) + bottom
  return { screenOptions: { ...globalTabsOptions, tabBarStyle: [globalTabsOptions.tabBarStyle, { height }] } }
}

type TabNavigation = NavigationProp<ParamListBase, string, undefined, TabNavigationState<ParamListBase>>

/**
 * A press on the Shop tab always leads to the top of the catalogue. In a browser each tab leads to its own first
 * screen when it is pressed again, as a new page: "back" returns to the one before.
 */
const openFirstScreen = (navigation: TabNavigation, name: string, event: { preventDefault: () => void }) => {
  if (name !== 'ShopStack' && (Platform.OS !== 'web' || !navigation.isFocused())) return
  const tabsState = navigation.getState()
  const stack = tabsState.routes.find((route) => route.name === name)?.state
  const [first, ...above] = stack?.routes ?? []
  const firstName = firstScreenOf(name) ?? ''
  if (!first || (first.name === firstName && !above.length)) return
  event.preventDefault()
  // With its key the screen stays as it is: drawing it anew takes its time.
  const state =
    first.name === firstName ? { ...stack, index: 0, routes: [first] } : { routes: [{ name: firstName }] }
  const routes = tabsState.routes.map((route) => (route.name === name ? { ...route, state } : route))
  navigation.dispatch(CommonActions.reset({ ...tabsState, routes } as typeof tabsState))
  navigation.dispatch(TabActions.jumpTo(name))
}

export function BottomTabsNavigator({ screenName }: StackProps<keyof BottomTabsParams>) {
  const { t } = useTranslation()
  const { screenOptions } = useBottomTabNavigator()
  return (
    <View flex testID="bottom-tabs-navigator">
      <Tab.Navigator
        id="tabs"
        initialRouteName={useInitialScreen('BottomTabs', screenName, 'HomeStack')}
        screenOptions={screenOptions}
        screenListeners={({ navigation, route }) => ({
          tabPress: (event) => openFirstScreen(navigation, route.name, event),
        })}
        UNSTABLE_router={Platform.OS === 'web' ? rememberPages : undefined}
      >
        {tabs.map(({ name, stack, testID, icon, label }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={stack as ComponentType}
            options={{
              tabBarButtonTestID: testID,
              tabBarAccessibilityLabel: t(`BottomTabs.${label}`),
              tabBarIcon: ({ focused }) => (
                <TabBarIcon iconName={icon} label={t(`BottomTabs.${label}`)} focused={focused} />
              ),
            }}
          />
        ))}
      </Tab.Navigator>
    </View>
  )
}
