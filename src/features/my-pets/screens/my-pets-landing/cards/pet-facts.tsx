import { format } from 'date-fns/format'

import type { CustomerPet } from '@/api/contract/customers'
import { colours, Icon, Text, TextButton, View, type IconName } from '@/components/design-system'
import { useGetHealthPlanSubscriptionsQuery } from '@/features/customer/subscriptions-api'
import { useOpenPlans } from '@/features/customer/use-open-plans'
import { nextBirthday } from '@/features/my-pets/next-birthday'
import { isCatOrDogTypeId } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { useRetryOnFocus } from '../use-retry-on-focus'

type FactProps = { iconName: IconName; text: string; action?: { label: string; onPress: () => void } }

const Fact = ({ iconName, text, action }: FactProps) => (
  <View row centerV minHeight={48} paddingVertical="xxs" gap="md">
    <Icon name={iconName} width={24} height={24} color={colours.brand.base.value} />
    <Text style={{ flex: 1 }}>{text}</Text>
    {action ? (
      <TextButton
        theme="brandDark"
        fullWidth={false}
        label={action.label}
        accessibilityLabel={`${action.label}, ${text}`}
        onPress={action.onPress}
      />
    ) : null}
  </View>
)

/** When the pet has its birthday, and whether it has a health plan. */
export function PetFacts({ pet }: { pet: CustomerPet }) {
  const { under } = useTranslation()
  const open = useOpen()
  const openPlans = useOpenPlans()
  const { data: plans } = useRetryOnFocus(useGetHealthPlanSubscriptionsQuery())
  const birthday = nextBirthday(pet.dateOfBirth)
  const hasPlan = plans?.petSubscriptions.some(
    ({ globalPetId, subscriptions }) =>
      globalPetId === pet.globalPetId && subscriptions.some(({ active }) => active),
  )
  const say = under('MyPetsLandingScreen.petFacts', { petName: pet.name })
  return (
    <View testID="pet-facts">
      {birthday ? (
        <Fact
          iconName="Calendar"
          text={say(birthday.isToday ? 'birthdayToday' : 'birthday', {
            age: birthday.age,
            date: format(birthday.date, 'd MMMM'),
          })}
        />
      ) : null}
      {plans && isCatOrDogTypeId(pet.typeId) ? (
        <Fact
          iconName="HealthPlanOutline"
          text={say(hasPlan ? 'hasPlan' : 'hasNoPlan')}
          action={
            hasPlan
              ? { label: say('managePlan'), onPress: () => openPlans() }
              : { label: say('findOutMore'), onPress: () => open('HealthPlanScreen') }
          }
        />
      ) : null}
    </View>
  )
}
