import { useNavigation } from '@react-navigation/native'

import { setSelectedComponent } from '@/features/account/account-slice'
import { AccountStackRoutes, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'
import type { AccountStackParams } from '@/navigation/routes'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Opens what a message's button leads to. A place that the app doesn't know does nothing. */
export const useOpenMessage = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  const openAccount = (screen: keyof AccountStackParams) =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.AccountStack,
      params: { screen } as { screen: 'ContactPreferences' },
    })
  const openSection = (section: 'petProfiles' | 'orders') => {
    dispatch(setSelectedComponent(section))
    openAccount(AccountStackRoutes.AccountSelectorScreen)
  }

  const places = new Map<string, () => void>([
    ['myaccount/settings/contact-preferences', () => openAccount(AccountStackRoutes.ContactPreferences)],
    ['myaccount/pet-profiles', () => openSection('petProfiles')],
    ['myaccount/orders', () => openSection('orders')],
    [
      'myaccount/settings/preferred-pet-care-centre/edit',
      () => openAccount(AccountStackRoutes.EditMyVipCharityScreen),
    ],
    [
      'tovenwickclub/messaging',
      () => {
        SheetManager.show('my-tovenwick-club-messaging-sheet').catch(logErrorToAppInsights)
      },
    ],
  ])
  return (destination: string) => places.get(destination)?.()
}
