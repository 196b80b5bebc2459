import { createDrawerNavigator } from '@react-navigation/drawer'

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
      <Drawer.Screen name="RootStack" component={RootStack} />
    </Drawer.Navigator>
  )
}
