import type { DrawerContentComponentProps } from '@react-navigation/drawer'
import { Pressable, StyleSheet } from 'react-native'

import { colours, Text, View } from '@/components/design-system'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'

import { useOpen } from '../open'

type SignInSignUpButtonsProps = { navigation: DrawerContentComponentProps['navigation'] }

export const useSignInSignUpButtons = (navigation: DrawerContentComponentProps['navigation']) => {
  const { t } = useTranslation()
  const { signIn } = useAuth()
  const open = useOpen()
  return {
    t,
    handleCreateAccountPress: () => {
      open('DynamicRegistrationScreen', { flowName: 'EnhancedEcommRegistrationFlow' })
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
