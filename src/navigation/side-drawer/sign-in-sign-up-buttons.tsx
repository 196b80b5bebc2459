import { Pressable, StyleSheet } from 'react-native'

import { colours, Text, View } from '@/components/design-system'
import { useAuth } from '@/features/auth/use-auth'
import { resetRegistrationProcess } from '@/features/registration/registration-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { openFromDrawer } from './open-from-drawer'
import type { DrawerNavigation } from './open-from-drawer'

type SignInSignUpButtonsProps = { navigation: DrawerNavigation }

export const useSignInSignUpButtons = (navigation: DrawerNavigation) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { signIn } = useAuth()
  return {
    t,
    handleCreateAccountPress: () => {
      dispatch(resetRegistrationProcess())
      openFromDrawer(navigation, 'AccountStack', {
        screen: 'DynamicRegistrationScreen',
        params: { flowName: 'EnhancedEcommRegistrationFlow' },
      })
    },
    handleSignInPress: () => {
      navigation.closeDrawer()
      void signIn()
    },
  }
}

export function SignInSignUpButtons({ navigation }: SignInSignUpButtonsProps) {
  const { t, handleCreateAccountPress, handleSignInPress } = useSignInSignUpButtons(navigation)
  const link = (key: string, onPress: () => void) => (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text variant="subheading" bold color={colours.brand.dark.value}>
        {t(`SideDrawer.SignInSignUpButtons.${key}`)}
      </Text>
    </Pressable>
  )
  return (
    <View paddingHorizontal="lg" paddingVertical="sm">
      {link('createAccount', handleCreateAccountPress)}
      {link('signIn', handleSignInPress)}
    </View>
  )
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
})
