import { createDrawerNavigator } from '@react-navigation/drawer'

import type { DrawerParams } from '../routes'
import { holdOnUpdate } from '../router-rules'
import { SideDrawer } from '../side-drawer/side-drawer'
import { RootStack } from './root-stack'

const Drawer = createDrawerNavigator<DrawerParams>()

/** The outermost navigator: the whole app, and its menu at the side. */
export function DrawerNavigator() {
  return (
    <Drawer.Navigator
      screenOptions={{ headerShown: false, drawerType: 'front', drawerPosition: 'left' }}
      UNSTABLE_router={holdOnUpdate}
      drawerContent={(props) => <SideDrawer {...props} />}
    >
      <Drawer.Screen name="RootStack" component={RootStack} />
    </Drawer.Navigator>
  )
}
