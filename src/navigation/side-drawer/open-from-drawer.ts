import type { DrawerContentComponentProps } from '@react-navigation/drawer'

import type { RootStackParams } from '../routes'

export type DrawerNavigation = DrawerContentComponentProps['navigation']

/**
 * Closes the drawer, then goes elsewhere. One after the other: a browser takes the closing for a step back in its
 * history, and would lose a step forward that comes with it.
 */
export const closeAndOpen = ({ navigate, closeDrawer }: DrawerNavigation, route: string, params?: object) => {
  closeDrawer()
  setTimeout(() => navigate(route, params))
}

export const openFromDrawer = (
  navigation: DrawerNavigation,
  screen: keyof RootStackParams,
  params?: object,
) => closeAndOpen(navigation, 'RootStack', { screen, params })
