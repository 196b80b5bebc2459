import { createDrawerNavigator } from '@react-navigation/drawer'
import type { NavigationState, PartialState } from '@react-navigation/native'
import { Platform } from 'react-native'

import { latePart } from '@/components/design-system'
import { firstDraw } from '@/platform/first-draw'

import { holdOnUpdate } from '../router-rules'
import type { DrawerParams } from '../routes'
import { WhileOpen } from '../side-drawer/while-open'
import { RootStack } from './root-stack'

/** Out of sight until it is opened. */
const SideDrawer = latePart(async () => {
  await firstDraw
  return (await import('../side-drawer/side-drawer')).SideDrawer
})

const Drawer = createDrawerNavigator<DrawerParams>()

/** Whether what is shown lies over a page before it, to which iOS leads back by a swipe from the edge. */
const hasPageBefore = (state?: NavigationState | PartialState<NavigationState>): boolean => {
  if (!state) return false
  const index = state.index ?? state.routes.length - 1
  return (state.type === 'stack' && index > 0) || hasPageBefore(state.routes[index]?.state)
}

/** The outermost navigator: the whole app, and its menu at the side. */
export function DrawerNavigator() {
  return (
    <Drawer.Navigator
      screenOptions={{ headerShown: false, drawerType: 'front', drawerPosition: 'left' }}
      UNSTABLE_router={holdOnUpdate}
      drawerContent={(props) => (
        <WhileOpen>
          <SideDrawer {...props} />
        </WhileOpen>
      )}
    >
      <Drawer.Screen
        name="RootStack"
        component={RootStack}
        options={({ navigation }) => ({
          // Else the same swipe opens the menu, which is the first to notice it.
          ...(Platform.OS === 'ios' && hasPageBefore(navigation.getState()) && { swipeEdgeWidth: 0 }),
        })}
      />
    </Drawer.Navigator>
  )
}
