import type { NativeStackHeaderProps } from '@react-navigation/native-stack'

import { CloseButton, useModal } from '@/components/design-system'
import { Confirmation } from '@/components/dialog/use-confirm'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'

import { Header } from './header'
import { HeaderButton } from './header-button'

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
