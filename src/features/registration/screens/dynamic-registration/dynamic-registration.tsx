import { useState, type ComponentType } from 'react'

import { colours, Skeleton, StepIndicator, View } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { useGuestsOnly } from '@/features/customer/use-guests-only'
import { keptStep } from '@/features/registration/kept-step'
import { useTranslation } from '@/i18n/use-translation'
import { AccountStackRoutes } from '@/navigation/routes'

import { Register } from './about-you/register'
import { RegisterPetProfile } from './about-your-pet/register-pet-profile'
import { AccountReady } from './account-ready'
import { CharityLifelines } from './club/charity-lifelines'
import { dynamicRegistrationSkeleton } from './skeletons'
import { MarketingConsent } from './stay-in-touch/marketing-consent'
import type { RegistrationNavigation, RegistrationRoute, StepProps } from './types'
import { useDynamicRegistration } from './use-dynamic-registration'
import { enhancedFlow } from './use-first-sign-in'

/** By the names that the server gives them. */
const views: Partial<Record<string, ComponentType<StepProps>>> = {
  'About you': Register,
  'About your pet': RegisterPetProfile,
  'Stay in touch': MarketingConsent,
  'Tovenwick Club': CharityLifelines,
}

const Loading = () => (
  <Skeleton isLoading layout={dynamicRegistrationSkeleton} containerStyle={{ flex: 1 }}>
    {null}
  </Skeleton>
)

type DynamicRegistrationProps = { navigation: RegistrationNavigation; route: RegistrationRoute }
type SignUpProps = DynamicRegistrationProps & Pick<StepProps, 'onOwnerSignedIn'>

/**
 * Signs a new customer up, in the steps that the server asks for. Who is signed in has an account, and goes on only
 * with a sign-up of their own.
 */
export function DynamicRegistration(props: DynamicRegistrationProps) {
  const [owner, setOwner] = useState(keptStep.owner)
  const isNoGuest = useGuestsOnly(
    () => props.navigation.replace(AccountStackRoutes.AccountSelectorScreen),
    owner,
  )
  return isNoGuest ? <Loading /> : <SignUp {...props} onOwnerSignedIn={setOwner} />
}

function SignUp({ navigation, route, onOwnerSignedIn }: SignUpProps) {
  const { t } = useTranslation()
  const {
    flowName = enhancedFlow,
    preselectedRadioButton = 'Join',
    onSignInSuccessRoute,
  } = route.params ?? {}
  const flow = useDynamicRegistration(flowName, navigation, onSignInSuccessRoute)
  const { allStepNames, currentStep } = flow
  const StepView = views[allStepNames[currentStep - 1] ?? '']

  if (flow.hasFailed)
    return (
      <View flex bgColor={colours.neutral.white.value}>
        <ErrorMessage
          description={t('Common.somethingWentWrong')}
          button={{ label: t('Common.errorMessage.tryAgain'), onPress: flow.open }}
        />
      </View>
    )
  if (flow.isComplete) return <AccountReady onSignIn={flow.signIn} />
  if (flow.isInitialising) return <Loading />
  return (
    <View flex bgColor={colours.neutral.white.value} testID="registration-process">
      {flowName === enhancedFlow ? (
        <StepIndicator steps={allStepNames} currentStep={currentStep} arrow />
      ) : null}
      {StepView ? (
        <StepView
          navigation={navigation}
          flowName={flowName}
          preselectedRadioButton={preselectedRadioButton}
          onSignInSuccessRoute={onSignInSuccessRoute}
          onStepSubmit={flow.onStepSubmit}
          isCompletingRegistrationStep={flow.isCompletingRegistrationStep}
          onOwnerSignedIn={onOwnerSignedIn}
        />
      ) : null}
    </View>
  )
}
