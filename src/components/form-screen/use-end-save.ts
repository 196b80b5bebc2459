import { useNavigation } from '@react-navigation/native'

import { useAccountAlert } from '@/features/customer/use-account-alert'

/**
 * How a save ends: the banner over the account tells how it went, and the screen leads back, or another `way`, unless
 * the customer has already gone on.
 */
export const useEndSave = () => {
  const navigation = useNavigation()
  const showAlert = useAccountAlert()
  return (theme: 'success' | 'error', message?: string, way = navigation.goBack) => {
    if (message) showAlert(theme, message)
    if (navigation.isFocused()) way()
  }
}
