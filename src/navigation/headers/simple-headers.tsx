import { StackActions, useNavigation, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

import { CloseButton, View } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { Header } from './header'
import { HeaderButton } from './header-button'

type Navigation = NativeStackNavigationProp<ParamListBase>
type WithNavigation = { navigation: Navigation }

/** Back where one came from; home when the screen was opened from outside and nothing lies below it. */
const useGoBack = () => {
  const { canGoBack, goBack } = useNavigation()
  const open = useOpen()
  return () => (canGoBack() ? goBack() : open('HomeScreen'))
}

function BackOnlyHeader({ label, testID }: { label: TextKey; testID: string }) {
  const { t } = useTranslation()
  const goBack = useGoBack()
  return (
    <Header
      leftIconComponent={
        <HeaderButton icon="ChevronLeftOutline" label={t(label)} onPress={goBack} testID={testID} />
      }
    />
  )
}

export const BackHeader = () => (
  <BackOnlyHeader label="Accessibility.navigateBack" testID="header-back-icon" />
)

export const AuthHeader = () => (
  <BackOnlyHeader label="Accessibility.exitRegister" testID="auth-header-back-icon" />
)

export function RightIconComponentBase({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <View flex center>
      <CloseButton hitSlop={12} accessibilityLabel={t('Header.A11y.close')} onPress={onPress} />
    </View>
  )
}

export function CrossHeader({ navigation }: WithNavigation) {
  const goBack = useGoBack()
  const close = () => {
    // The basket closes onto the tabs, whatever was opened between: its own stack has nothing to pop, so the
    // request passes on to the stack around it.
    if (navigation.getState().routes[0]?.name === 'Basket') navigation.dispatch(StackActions.popToTop())
    else goBack()
  }
  return <Header rightIconComponent={<RightIconComponentBase onPress={close} />} />
}

export function CheckoutHeader() {
  const { t } = useTranslation()
  const open = useOpen()
  return (
    <Header
      rightIconComponent={
        <CloseButton
          accessibilityLabel={t('Accessibility.exitCheckout')}
          onPress={() => open.backTo('Basket')}
        />
      }
    />
  )
}

export type AccountHeaderProps = {
  route: { name: string }
  onLeftButtonPress?: () => void
  onRightButtonPress?: () => void
}

export function AccountHeader({ route, onLeftButtonPress, onRightButtonPress }: AccountHeaderProps) {
  const { t } = useTranslation()
  const goBack = useGoBack()
  const open = useOpen()
  const close = () => {
    onRightButtonPress?.()
    open('HomeScreen')
  }
  return (
    <Header
      leftIconComponent={
        route.name === 'AccountSelectorScreen' ? null : (
          <HeaderButton
            icon="ChevronLeftOutline"
            label={t('Accessibility.navigateBack')}
            onPress={onLeftButtonPress ?? goBack}
            testID="account-header-back-icon"
          />
        )
      }
      rightIconComponent={
        <CloseButton
          accessibilityLabel={t('Accessibility.exitAccount')}
          onPress={close}
          testID="account-header-close-icon"
        />
      }
    />
  )
}
