import { ScrollView } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { Alert, Button, colours, Stack, Text } from '@/components/design-system'
import { PlanPetCard } from '@/features/health-plan/components/plan-pet-card'
import { Advice, PlanColumn } from '@/features/health-plan/components/plan-section'
import { productOf } from '@/features/health-plan/route-params'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { PetWeightConflictParams } from '@/navigation/routes'

/** The chosen treatment isn't made for a pet of this weight. */
export function PetWeightConflict({ route: { params } }: { route: { params: PetWeightConflictParams } }) {
  const { t, under } = useTranslation()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const { baseProductId, name, petType, breed, age, weight } = params
  const say = under('CreateHealthPlan.PetWeightConflict', { petName: name })

  const onGetStartedPress = () => {
    const choice = { name: 'SelectExistingPet', params: { ...productOf(params), petType } } as const
    if (isSignedIn) open.to(choice)
    else open('LoginScreen', { flowName: 'StandardEcommRegistrationFlow', onSignInSuccessRoute: choice })
  }

  return (
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, paddingTop: 20 }}
      style={{ backgroundColor: colours.neutral.white.value }}
    >
      <PlanColumn>
        <Stack spacing="lg">
          <Text type="brand" variant="heading_3" accessibilityRole="header">
            {say('thankYouForPetDetails')}
          </Text>
          <PlanPetCard name={name} petType={petType} breed={breed} age={age} weight={String(weight)} />
        </Stack>
      </PlanColumn>
      <Advice bgColor={colours.brand.light.value}>
        <Alert theme="warning" iconName="InfoOutline" label={say('conflictInfo')} />
        <Button
          label={say('backToProductCTA')}
          onPress={() => open('ProductDetails', { baseProductId })}
          testID="pet-weight-conflict-cta"
        />
      </Advice>
      <PlanColumn>
        <Stack spacing="lg" paddingVertical="mega">
          <Text variant="subheading" bold accessibilityRole="header">
            {say('needHelp')}
          </Text>
          <Text>{say('lifestyleQuestions')}</Text>
          <Button
            variant="outlined"
            label={t('CreateHealthPlan.Treatment.getStartedCTA')}
            onPress={onGetStartedPress}
          />
        </Stack>
      </PlanColumn>
    </ScrollView>
  )
}
