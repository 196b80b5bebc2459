/*
 * Asks for confirmation before the next delivery is skipped, showing the present date and the one
 * that would follow. Both dates come from the route and may be out of date, so confirming first
 * reads the next order again. The skip is sent only if that order still has the date on the
 * screen. If it was moved to another day, the new dates are put on the screen and the customer has
 * to confirm once more.
 */
import { useNavigation } from '@react-navigation/native'

import { api } from '@/api/api'
import { Button, Text, TextButton, View } from '@/components/design-system'
import { useSave } from '@/components/form-screen/use-save'
import { Heading } from '@/components/info-page/heading'
import { ErrorAlert } from '@/features/subscriptions/components/plan-details/error-alert'
import { PlanPage } from '@/features/subscriptions/components/plan-details/plan-page'
import { Reasons } from '@/features/subscriptions/components/plan-details/reasons'
import { longDate } from '@/features/subscriptions/components/plan-kind'
import { useSkipNextOrderMutation } from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { usePlanNow } from '@/features/subscriptions/use-plan-now'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

type SkipDeliveryInterventionProps = { route: RouteOf<'SkipDeliveryInterventionScreen'> }

/**
 * Serves as a marker between `send` and `onFailed`, which compares against it to choose the
 * message. The customer never sees this text.
 */
const isMoved = 'The delivery has another date by now'

const Day = ({ label, date }: { label: string; date: string }) => (
  <View>
    <Text>{label}</Text>
    <Text type="brand" variant="subheading">
      {longDate(date)}
    </Text>
  </View>
)

/** Asks once more before a delivery is left out. */
export function SkipDeliveryIntervention({ route: { params } }: SkipDeliveryInterventionProps) {
  // The dates are kept in the route's parameters rather than in state, so `setParams` below is
  // enough to redraw them.
  const { isHealthPlan, subscriptionId, currentDeliveryDate, newDeliveryDate } = params
  const { under } = useTranslation()
  const say = under('Account.SkipDeliveryInterventionScreen')
  const { goBack, setParams } = useNavigation()
  const dispatch = useAppDispatch()
  const openPlans = useOpenPlans()
  const [skipNextOrder] = useSkipNextOrderMutation()
  const { readNextOrder } = usePlanNow(subscriptionId)
  const { save, isSaving, error } = useSave({
    send: async () => {
      const { data: next, error: unread } = await readNextOrder()
      // Without a next order there is nothing to compare with, so nothing is skipped and the
      // read's error is passed on.
      if (!next) return { error: unread }
      // Compared in the form the customer reads, so two values that are written as the same day
      // count as equal.
      const day = longDate(next.deliveryDate)
      if (day === longDate(currentDeliveryDate)) return skipNextOrder({ subscriptionId })
      // From here on the screen's date is known to be stale, so the cached plans are marked for
      // another read, whichever way this ends.
      dispatch(api.util.invalidateTags(['PetPlans', 'PetPlan']))
      // Skipped already, here or in another tab: a second request would skip the delivery after it.
      if (day === longDate(newDeliveryDate)) return { data: null }
      // The retailer has moved it. The customer hasn't seen these days yet.
      const {
        deliveryDate,
        items: [first],
      } = next
      // Both days are needed to ask again. An order without lines gives an undefined `first`,
      // which ends here as well.
      if (!deliveryDate || !first?.skipOrderDeliveryDate) return { error: 'Nothing can be skipped' }
      // Say the screen shows the 1st and the order now stands on the 3rd: nothing is skipped, the
      // screen changes to the 3rd, and a second press finds the days equal and sends the skip.
      setParams({ currentDeliveryDate: deliveryDate, newDeliveryDate: first.skipOrderDeliveryDate })
      return { error: isMoved }
    },
    onSaved: () => openPlans({ successNotificationMessage: say('successMessage') }),
    onFailed: (reason) => say(reason === isMoved ? 'dateChangedMessage' : 'errorMessage'),
  })
  // Health plans take the texts `reason1` to `reason3`; other plans hand an empty list to
  // `Reasons`.
  const reasons = isHealthPlan
    ? ([1, 2, 3] as const).map((number) => say(`HealthPlanReasons.reason${number}`))
    : []
  return (
    <PlanPage testID="skip-delivery">
      <Heading>{say('heading')}</Heading>
      <Day label={say('currentDeliveryDateLabel')} date={currentDeliveryDate} />
      <Day label={say('nextDeliveryLabel')} date={newDeliveryDate} />
      <Reasons
        isHealthPlan={isHealthPlan}
        title={say('HealthPlanReasons.title')}
        reasons={reasons}
        withLogo
      />
      <ErrorAlert label={error} />
      <Button label={say('confirmButtonLabel')} loading={isSaving} onPress={() => void save()} />
      <TextButton label={say('cancelButtonLabel')} theme="brandDark" onPress={() => goBack()} />
    </PlanPage>
  )
}
