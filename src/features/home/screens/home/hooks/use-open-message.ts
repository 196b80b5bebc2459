import { setSelectedComponent } from '@/features/customer/account-slice'
import { useOpen } from '@/navigation/open'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Opens what a message's button leads to. A place that the app doesn't know does nothing. */
export const useOpenMessage = () => {
  const dispatch = useAppDispatch()
  const open = useOpen()

  const openSection = (section: 'petProfiles' | 'orders') => {
    dispatch(setSelectedComponent(section))
    open('AccountSelectorScreen')
  }

  const places = new Map<string, () => void>([
    ['myaccount/settings/contact-preferences', () => open('ContactPreferences')],
    ['myaccount/pet-profiles', () => openSection('petProfiles')],
    ['myaccount/orders', () => openSection('orders')],
    ['myaccount/settings/preferred-pet-care-centre/edit', () => open('EditMyVipCharityScreen')],
    [
      'tovenwickclub/messaging',
      () => {
        SheetManager.show('my-tovenwick-club-messaging-sheet').catch(logErrorToAppInsights)
      },
    ],
  ])
  return (destination: string) => places.get(destination)?.()
}
