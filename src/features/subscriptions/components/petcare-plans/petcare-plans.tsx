import { useNavigation } from '@react-navigation/native'
import { skipToken } from '@reduxjs/toolkit/query'

import { Tabs, Text, View } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { selectMemberId } from '@/features/customer/who-is-here'
import { useGetSubscriptionsQuery } from '@/features/subscriptions/subscriptions-api'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { useAppSelector } from '@/store/hooks'

import { PetcarePlan } from '../petcare-plan/petcare-plan'

type PetcarePlansProps = { route: RouteOf<'AccountSelectorScreen'> }

/** The customer's plans: those that run, and those that were cancelled. */
export function PetcarePlans({ route }: PetcarePlansProps) {
  const { t } = useTranslation()
  const { setParams } = useNavigation()
  const query = useGetSubscriptionsQuery(useAppSelector(selectMemberId) ?? skipToken)
  // Kept by the route, so that a cancellation can open the cancelled ones whatever was chosen before.
  const isActiveTab = route.params?.selectedPetcarePlanTab !== 'cancelled'
  const plans = query.currentData?.subscriptions.filter(({ active }) => active === isActiveTab)
  return (
    <View gap="lg">
      <Tabs
        options={[
          { id: 'active', label: t('Account.petcarePlans.activePlans') },
          { id: 'cancelled', label: t('Account.petcarePlans.cancelledPlans') },
        ]}
        selectedTab={isActiveTab ? 'active' : 'cancelled'}
        onTabPress={(id) => setParams({ selectedPetcarePlanTab: id })}
      />
      {query.isError && !query.isFetching && !plans ? (
        <LoadingFailed onRetry={() => void query.refetch()} />
      ) : null}
      {plans?.map((plan) => (
        <PetcarePlan key={plan.subscriptionId} petcarePlan={plan} />
      ))}
      {plans?.length === 0 ? (
        <Text textAlign="center">
          {t(isActiveTab ? 'Account.petcarePlans.noActivePlans' : 'Account.petcarePlans.noCancelledPlans')}
        </Text>
      ) : null}
    </View>
  )
}
