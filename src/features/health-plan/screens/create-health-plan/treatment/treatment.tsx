import { Controller } from 'react-hook-form'
import { ScrollView } from 'react-native'

import {
  Alert,
  BasketSummaryItem,
  Button,
  CheckBox,
  colours,
  Stack,
  Text,
  View,
} from '@/components/design-system'
import { PlanPetCard } from '@/features/health-plan/components/plan-pet-card'
import { Advice, PlanColumn } from '@/features/health-plan/components/plan-section'
import { petAgeText } from '@/features/my-pets/pet-age'
import { getDogOrCatPetType } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'

import { useTreatment, type TreatmentStep } from './use-treatment'

const statements = [1, 2, 3, 4, 5, 6]

/** What the pet will get each month, and what its owner has to know of it. */
export function Treatment(step: TreatmentStep) {
  const { t, under } = useTranslation()
  const { variant, imageUrl, control, addToBasket, isAdding } = useTreatment(step)
  const { name = '', typeId, breed, weight = '' } = step.pet
  const say = under('CreateHealthPlan.Treatment', { name })
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }} testID="treatment-container">
      <PlanColumn>
        <Stack spacing="lg" paddingTop="xxl">
          <Text type="brand" variant="heading_3" accessibilityRole="header">
            {say('title')}
          </Text>
          <PlanPetCard
            name={name}
            petType={getDogOrCatPetType(typeId)}
            breed={breed?.name ?? ''}
            age={petAgeText(step.pet)}
            weight={weight}
          />
        </Stack>
      </PlanColumn>
      <Advice
        title={say('treatmentTitle')}
        caption={say('treatmentDescription')}
        bgColor={colours.brand.light.value}
      >
        {variant ? (
          <BasketSummaryItem
            attribute={say('basketTileText')}
            item={{
              name: variant.name,
              quantity: 1,
              imageUrl,
              price: variant.price.base ?? 0,
            }}
          />
        ) : null}
      </Advice>
      <View flex fullWidth bgColor={colours.flavours['off-white'].value} paddingVertical="mega">
        <PlanColumn>
          <Stack spacing="lg">
            <Text type="brand" variant="heading_3" accessibilityRole="header">
              {t('CreateHealthPlan.SafetyInformation.title')}
            </Text>
            {statements.map((number) => (
              <View key={number} row gap="sm">
                <Text aria-hidden>•</Text>
                <Text style={{ flex: 1 }}>{t(`CreateHealthPlan.SafetyInformation.bullet${number}`)}</Text>
              </View>
            ))}
            <Controller
              control={control}
              name="agreedTerms"
              render={({ field, fieldState }) => (
                <Stack spacing="md">
                  <CheckBox
                    checked={field.value}
                    label={<Text bold>{t('CreateHealthPlan.SafetyInformation.agreeText')}</Text>}
                    accessibilityLabel={t('CreateHealthPlan.SafetyInformation.a11y.checkboxLabel')}
                    onPress={() => field.onChange(!field.value)}
                  />
                  {fieldState.error?.message ? (
                    <Alert theme="error" iconName="WarningFill" label={fieldState.error.message} />
                  ) : null}
                </Stack>
              )}
            />
            <Button label={say('buttonText')} loading={isAdding} onPress={addToBasket} />
          </Stack>
        </PlanColumn>
      </View>
    </ScrollView>
  )
}
