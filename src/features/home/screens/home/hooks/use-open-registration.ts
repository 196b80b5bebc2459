import { useNavigation } from '@react-navigation/native'

import { AccountStackRoutes, DrawerRoutes, RootStackRoutes } from '@/navigation/routes'

/** Opens the way into the club, for a new member or for one who has a card already. */
export const useOpenRegistration = () => {
  const navigation = useNavigation()
  return (preselectedRadioButton: 'Join' | 'AlreadyHasCard') =>
    navigation.navigate(DrawerRoutes.RootStack, {
      screen: RootStackRoutes.AccountStack,
      params: {
        screen: AccountStackRoutes.DynamicRegistration,
        params: { preselectedRadioButton, flowName: 'EnhancedEcommRegistrationFlow' },
      },
    })
}
