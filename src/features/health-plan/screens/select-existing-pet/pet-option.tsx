import type { CustomerPet } from '@/api/contract/customers'
import type { Subscription, SubscriptionItem } from '@/api/contract/subscriptions'
import { BasketSummaryItem, PetProfileCard, Stack, TextButton, View } from '@/components/design-system'
import { getDogOrCatPetType } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

type PetOptionProps = {
  pet: CustomerPet
  plan: Subscription | undefined
  isSelected: boolean
  onSelect: (globalPetId: string) => void
}

/** A pet to choose, with the plan that it has already. */
export function PetOption({ pet, plan, isSelected, onSelect }: PetOptionProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const attributeOf = ({ frequencyType = 'Unknown' }: SubscriptionItem) =>
    frequencyType === 'Unknown'
      ? pet.name
      : `${pet.name} - ${t(`SelectExistingPet.${frequencyType === 'Months' ? 'monthly' : 'weekly'}`)}`
  return (
    <PetProfileCard
      name={pet.name}
      petType={getDogOrCatPetType(pet.typeId)}
      planStatus={plan ? 'Active' : 'Inactive'}
      allowExpansion={Boolean(plan?.items)}
      radioButtonProps={{ petId: pet.globalPetId, selected: isSelected, onRadioPress: onSelect }}
      testID={`pet-profile-card-${pet.name}`}
    >
      {plan ? (
        <Stack spacing="md" padding="lg">
          {(plan.items ?? []).map((item) => (
            <View key={item.subscriptionItemId} testID={`pet-plan-item${item.productId}`}>
              <BasketSummaryItem
                item={{ ...item, name: item.productName, price: Number(item.standardPrice) }}
                showPricing={item.standardPrice !== undefined}
                attribute={attributeOf(item)}
                selectedQuantity={1}
              />
            </View>
          ))}
          <TextButton
            theme="black"
            fullWidth={false}
            label={t('SelectExistingPet.AddToPlanDisallowedModal.ctaText')}
            onPress={() => open('ManagePetCarePlan', { subscriptionId: plan.subscriptionId })}
            style={{ alignSelf: 'flex-start' }}
          />
        </Stack>
      ) : null}
    </PetProfileCard>
  )
}
