import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ComponentType } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { enableScreens } from 'react-native-screens'

import { TabBarIcon, useNormalize, View, type IconName } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { globalTabsOptions } from '../options'
import { useInitialScreen } from '../preloaded-screens'
import type { BottomTabsParams } from '../routes'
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

export const useBottomTabNavigator = () => {
  const { bottom } = useSafeAreaInsets()
  const normalize = useNormalize('width', 0.2)
  const height = Math.min(normalize(60), tallestBar) + bottom
  return { screenOptions: { ...globalTabsOptions, tabBarStyle: [globalTabsOptions.tabBarStyle, { height }] } }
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
