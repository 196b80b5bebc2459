import type { DrawerContentComponentProps } from '@react-navigation/drawer'

import { colours, Text, View } from '@/components/design-system'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'

import { HeaderButton } from '../headers/header-button'
import { SignInSignUpButtons } from './sign-in-sign-up-buttons'
import type { MenuType } from './use-side-drawer'

type ListHeadingProps = {
  onBackPress: () => void
  isSignedIn: boolean
  menuType: MenuType
  navigation: DrawerContentComponentProps['navigation']
}

const longestFirstName = 20

export const useListHeading = ({ menuType }: { menuType: MenuType }) => {
  const { t } = useTranslation()
  const { currentData: customer } = useGetCustomerQuery()
  const firstName = customer?.firstName ?? ''
  const greeting =
    firstName.length > longestFirstName
      ? t('SideDrawer.ListHeading.genericGreeting')
      : t('SideDrawer.ListHeading.greeting', { firstName })
  const isBackButtonShown = menuType !== 'base'
  return { t, isBackButtonShown, listHeading: isBackButtonShown ? t('SideDrawer.termsAndPrivacy') : greeting }
}

/** Greets the customer, or asks for one. */
export function ListHeading({ onBackPress, isSignedIn, menuType, navigation }: ListHeadingProps) {
  const { t, isBackButtonShown, listHeading } = useListHeading({ menuType })
  if (!isSignedIn && !isBackButtonShown) return <SignInSignUpButtons navigation={navigation} />
  return (
    <View row centerV minHeight={76} paddingHorizontal="lg" gap="md">
      {isBackButtonShown ? (
        <HeaderButton
          icon="ChevronLeftFill"
          size={16}
          label={t('Accessibility.navigateBack')}
          onPress={onBackPress}
        />
      ) : null}
      <Text variant="subheading" bold color={colours.brand.dark.value} accessibilityRole="header">
        {listHeading}
      </Text>
    </View>
  )
}
