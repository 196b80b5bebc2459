import { setSelectedComponent } from '@/features/customer/account-slice'
import { useOpen } from '@/navigation/open'
import { openSheet } from '@/navigation/ways-out'
import { useAppDispatch } from '@/store/hooks'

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
    ['tovenwickclub/messaging', () => openSheet('my-tovenwick-club-messaging-sheet')],
  ])
  return (destination: string) => places.get(destination)?.()
}
