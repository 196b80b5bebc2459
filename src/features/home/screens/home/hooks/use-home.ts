import { useNavigation } from '@react-navigation/native'

import { useAuth } from '@/features/auth/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { AccountStackRoutes, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'

export const useHome = () => {
  const navigation = useNavigation()
  const search = useNavigateToSearch()
  const { isSignedIn } = useAuth()
  const { data: customer } = useGetCustomerQuery(!isSignedIn)

  const openSignIn = () =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.AccountStack,
      params: { screen: AccountStackRoutes.LoginScreen },
    })

  return { firstName: isSignedIn ? customer?.firstName : undefined, isSignedIn, openSignIn, search }
}
