import {
  Button,
  colours,
  LoadingSpinner,
  Skeleton,
  Stack,
  StepIndicator,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { PlanColumn } from '@/features/health-plan/components/plan-section'
import { isSignedOutRoute } from '@/features/health-plan/route-params'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import { AdditionalPetDetails } from './known-pet/additional-pet-details'
import { PetProfile } from './new-pet/pet-profile'
import { Treatment } from './treatment/treatment'
import { useCreateHealthPlan, type HealthPlanScreen } from './use-create-health-plan'

const createHealthPlanSkeleton: SkeletonBox[] = [
  { width: '90%', height: 200, marginTop: 40, alignSelf: 'center' },
  { width: '30%', height: 80, marginTop: 40, marginLeft: 16 },
  { width: '100%', height: 150, marginTop: 40 },
]

/** Sets up a monthly treatment for one pet: who it is, how they live, what they get. */
export function CreateHealthPlan({ navigation, route }: HealthPlanScreen) {
  const { params } = route
  const pet = isSignedOutRoute(params) ? params.petType : params.globalPetId
  // Opened again for another pet or product, it begins anew.
  return <Wizard key={`${params.productId} ${pet}`} navigation={navigation} route={route} />
}

function Wizard(screen: HealthPlanScreen) {
  const plan = useCreateHealthPlan(screen)
  return (
    <View flex bgColor={colours.neutral.white.value}>
      {plan.isSigningIn ? <LoadingSpinner /> : null}
      {plan.currentStep === 1 && plan.isGuest ? <SignInBanner onPress={plan.handleSignInPress} /> : null}
      <StepIndicator arrow steps={plan.steps} currentStep={plan.currentStep} />
      <Skeleton isLoading={plan.isLoadingPet} layout={createHealthPlanSkeleton} containerStyle={{ flex: 1 }}>
        <Step plan={plan} params={screen.route.params} />
      </Skeleton>
    </View>
  )
}

type StepProps = { plan: ReturnType<typeof useCreateHealthPlan>; params: HealthPlanScreen['route']['params'] }

function Step({ plan, params }: StepProps) {
  const { t } = useTranslation()
  const { currentStep, pet } = plan
  if (currentStep === 1 && isSignedOutRoute(params))
    return <PetProfile params={params} onContinue={plan.continueWithNewPet} />
  if (currentStep === 2)
    return (
      <PlanColumn>
        <Stack spacing="lg" paddingVertical="xxl" testID="lifestyle-questions-container">
          <Text>{t('CreateHealthPlan.StepIndicator.step2')}</Text>
          <Button label={t('Common.continue')} onPress={plan.incrementStep} />
        </Stack>
      </PlanColumn>
    )
  if (!pet) return <ErrorMessage description={t('Common.somethingWentWrong')} />
  if (currentStep === 1)
    return <AdditionalPetDetails params={params} pet={pet} onContinue={plan.continueWithKnownPet} />
  return <Treatment product={params} pet={pet} lastTreatmentDate={plan.lastTreatmentDate} />
}

const SignInBanner = ({ onPress }: { onPress: () => void }) => (
  <View fullWidth center padding="md" bgColor={colours.brand.dark.value} testID="health-plan-sign-in-banner">
    <Text
      variant="caption"
      textAlign="center"
      color={colours.neutral.white.value}
      accessibilityRole="button"
      onPress={onPress}
    >
      <Trans
        i18nKey="HealthPlan.AlreadyHaveAPetProfileBanner.header"
        components={{ Bold: <Text variant="caption" bold underline color={colours.neutral.white.value} /> }}
      />
    </Text>
  </View>
)
