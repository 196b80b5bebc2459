import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { Platform } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { CloseButton, useModal } from '@/components/design-system'
import { Confirmation } from '@/components/dialog/use-confirm'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'

import { Header } from './header'
import { HeaderButton } from './header-button'
import { useLeaveGuard } from './use-leave-guard'

type ModalProps = { currentStepName?: string; onConfirm: () => void }

export function RegistrationHeaderModal({ currentStepName, onConfirm }: ModalProps) {
  const { t } = useTranslation()
  // The first step creates the account: until it is done there is nothing to come back to.
  const hasAccount = currentStepName !== undefined && currentStepName !== 'About you'
  return (
    <Confirmation
      id="registration-header-modal"
      title={t(hasAccount ? 'Registration.Modal.title' : 'Registration.Modal.aboutTitle')}
      body={t(hasAccount ? 'Registration.Modal.body' : 'Registration.Modal.aboutBody')}
      cancelLabel={t('Registration.Modal.cancel')}
      confirmLabel={t('Registration.Modal.confirm')}
      onConfirm={onConfirm}
    />
  )
}

export function RegistrationHeader({ route }: Pick<NativeStackHeaderProps, 'route'>) {
  const { t } = useTranslation()
  const modal = useModal()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const params = route.params as AccountStackParams['DynamicRegistrationScreen']

  const askToLeave = () =>
    modal.open({
      animation: 'fadeIn',
      children: (
        <RegistrationHeaderModal
          currentStepName={params?.currentStepName}
          onConfirm={() => open('HomeScreen')}
        />
      ),
    })

  // A phone's own way back does as the buttons do. Once the sign-up has ended with a sign-in, nothing is lost.
  useLeaveGuard(Platform.OS !== 'web' && !isSignedIn, (leave, { back }) => {
    if (back) (params?.leftButtonOnPress ?? askToLeave)()
    else leave()
  })

  return (
    <Header
      leftIconComponent={
        params?.leftButtonOnPress ? (
          <HeaderButton
            icon="ChevronLeftOutline"
            label={t('Accessibility.navigateBack')}
            onPress={params.leftButtonOnPress}
            testID="header-back-icon"
          />
        ) : null
      }
      rightIconComponent={
        <CloseButton
          testID="reg-process-close-icon"
          accessibilityLabel={t('Accessibility.exitRegister')}
          onPress={askToLeave}
        />
      }
    />
  )
}
