/*
 * Asks for confirmation before one line is removed from a plan. What it tells depends on the kind
 * of line: health lines get reasons to keep them, others get the offer to change the delivery
 * instead. Confirming sends the removal, drops any change still waiting for that line and leads to
 * the plans with a message. A failure keeps the customer here with an error above the button.
 */
import { useNavigation } from '@react-navigation/native'

import { Button, Text, TextButton, View } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { Heading } from '@/components/info-page/heading'
import { ErrorAlert } from '@/features/subscriptions/components/plan-details/error-alert'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { Reasons } from '@/features/subscriptions/components/plan-details/reasons'
import { isHealth } from '@/features/subscriptions/components/plan-kind'
import { dropPlanItemUpdate } from '@/features/subscriptions/plan-changes-slice'
import { useRemoveSubscriptionItemMutation } from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { RouteOf } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

type RemoveItemConfirmationProps = { route: RouteOf<'RemoveItemConfirmationScreen'> }

/**
 * These are translation keys under the same prefix as the rest of the screen, shown in this order.
 * `as const` keeps them as literal types, so `say` can check them.
 */
const reasons = ['neverForget', 'allYearProtection', 'skipCancel', 'freeDelivery'] as const

/** Asks once more before a line leaves the plan. */
export function RemoveItemConfirmation({ route: { params } }: RemoveItemConfirmationProps) {
  // Everything about the line comes with the route, so the screen draws without reading the plan.
  // `addressId` may be an empty string, as the manage screen passes one when the plan has no
  // address.
  const { subscriptionId, subscriptionItemId, subscriptionType, deliveryType, addressId } = params
  const { under } = useTranslation()
  const say = under('Account.RemoveItemConfirmation')
  const open = useOpen()
  const openPlans = useOpenPlans()
  const { goBack } = useNavigation()
  const dispatch = useAppDispatch()
  const [removeItem] = useRemoveSubscriptionItemMutation()
  const { save, isSaving, error } = useSave({
    send: async () => {
      // The mutation resolves with an `error` field rather than throwing, so failure has to be
      // looked for in the result.
      const result = await removeItem({ subscriptionId, subscriptionItemId })
      // Else it would be sent with the other changes, for a line that is gone.
      if (!result.error) dispatch(dropPlanItemUpdate(subscriptionItemId))
      // The result is handed on whole, so that `useSave` can choose between the two callbacks
      // below.
      return result
    },
    onSaved: () => openPlans({ successNotificationMessage: say('removeItemSuccessMessage') }),
    // The reason of the failure isn't looked at: each one gives the same text.
    onFailed: () => say('removeItemErrorMessage'),
  })
  // `subscriptionType` is that of the line, not of the plan, so a health line gets its own text
  // whatever else the plan holds. The delivery button hands on the route's values and sends no
  // removal; only the confirm button calls `save`.
  return (
    <PlanPage testID="remove-item-confirmation">
      <Heading>{say('title')}</Heading>
      {isHealth(subscriptionType) ? (
        <>
          <Text>{say('protectAllYear')}</Text>
          <Text>{say('prevention')}</Text>
          <Reasons
            isHealthPlan
            title={say('reasonsToKeepHealth')}
            reasons={reasons.map((reason) => say(reason))}
          />
        </>
      ) : (
        <>
          <Text>{say('tidewellSaving')}</Text>
          <View gap="sm">
            <Text variant="subheading" bold accessibilityRole="header">
              {say('changeDeliveryMethodTitle')}
            </Text>
            <Text>{`${say('changeDeliveryMethodText')}\n\n${say('deliveryFeesText')}`}</Text>
            <TextButton
              label={say('changeDeliveryMethodButtonLabel')}
              theme="brandDark"
              fullWidth={false}
              style={{ alignSelf: 'flex-start' }}
              onPress={() =>
                open('DeliveryDetailsScreen', { subscriptionId, subscriptionType, deliveryType, addressId })
              }
            />
          </View>
        </>
      )}
      <ErrorAlert label={error} />
      <Button label={say('removeItemButtonLabel')} loading={isSaving} onPress={() => void save()} />
      <TextButton
        label={say('goBackButtonLabel')}
        accessibilityLabel={say('goBackButtonLabel')}
        theme="brandDark"
        onPress={() => goBack()}
      />
    </PlanPage>
  )
}
