/*
 * Holds the state and the actions of the screen that changes a plan. Waiting changes, the saving
 * flag and the failure flag live in the store, where the plan's lines and other screens can reach
 * them, while the success message travels as a route parameter. Saving reads the plan afresh, fits
 * the changes to its present lines and sends them in one update. How the outcome is told depends
 * on whether this screen still has the focus, since a save can also be started from the guard
 * while another screen lies on top.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import type { SubscriptionItem } from '@/api/contract/subscriptions'
import { useLatest } from '@/components/use-latest'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useAccountAlert } from '@/features/customer/use-account-alert'
import { completeChanges } from '@/features/subscriptions/complete-changes'
import {
  clearManagePlanUpdatedItems,
  selectIsPlanUpdateLoading,
  selectManagePlanUpdatedItems,
  selectShowPlanUpdateApiError,
  setIsPlanUpdateLoading,
  setShowPlanUpdateApiError,
} from '@/features/subscriptions/plan-changes-slice'
import {
  useGetSubscriptionByIdQuery,
  useUpdateSubscriptionMutation,
} from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { usePlanNow } from '@/features/subscriptions/use-plan-now'
import { useTranslation } from '@/i18n/use-translation'
import { usePlanChangesGuard } from '@/navigation/headers/use-plan-changes-guard'
import { useOpen } from '@/navigation/open'
import type { AccountStackParams } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

export const useManagePetcarePlan = (params: AccountStackParams['ManagePetCarePlan']) => {
  const { subscriptionId, successNotificationMessage } = params
  const { t } = useTranslation()
  const open = useOpen()
  const openPlans = useOpenPlans()
  const dispatch = useAppDispatch()
  const { addListener, setParams, isFocused } = useNavigation()
  const showAlert = useAccountAlert()
  const begin = useLatest()
  const scrollRef = useRef<ScrollViewInstance>(null)
  // Asks the server again on each mount, even when the plan is cached. The cached copy is there in
  // the meantime, which is why `isKnown` below has to hold it back.
  const query = useGetSubscriptionByIdQuery(subscriptionId, { refetchOnMountOrArgChange: true })
  const [updateSubscription] = useUpdateSubscriptionMutation()
  const { readPlan } = usePlanNow(subscriptionId)
  const changes = useAppSelector(selectManagePlanUpdatedItems)
  const isSaving = useAppSelector(selectIsPlanUpdateLoading)
  const hasFailed = useAppSelector(selectShowPlanUpdateApiError)

  const showPlan = () => open('ManagePetCarePlan', { subscriptionId })

  const send = async () => {
    // The changes are fitted to the lines as they stand now, not to those on the screen. If the
    // plan can't be read, nothing is sent and the save counts as failed.
    const { data: now } = await readPlan()
    if (!now) return false
    const items = completeChanges(changes, now.items)
    // Another tab has taken out all that was changed here.
    if (!items.length) dispatch(clearManagePlanUpdatedItems())
    // An empty list sends no request and gives false, so `save` reports a failure in that case as
    // well.
    return items.length > 0 && !(await updateSubscription({ subscriptionId, items })).error
  }

  /** `goOn` is the way of a finished step above this screen, which the question about the changes has stopped. */
  const [save] = useOneAtATime(async (goOn?: () => void) => {
    // Taken before the first wait, so that `isHere()` can be asked once the answer has come.
    const isHere = begin()
    dispatch(setShowPlanUpdateApiError(false))
    setParams({ successNotificationMessage: undefined })
    // With nothing to save, the customer goes straight to the plans, without a request or a
    // message.
    if (!changes.length) return openPlans()
    // The flag is raised before the request and lowered once it has settled. The selectors of the
    // lines are disabled by it, so no change is begun that the clearing below would throw away.
    dispatch(setIsPlanUpdateLoading(true))
    const isSaved = await send()
    dispatch(setIsPlanUpdateLoading(false))
    if (isSaved) {
      // Reached only after success. A failed request leaves the changes waiting, so the next save
      // can send them again.
      dispatch(clearManagePlanUpdatedItems())
      const message = t('Account.ManagePlanScreen.updateSubscriptionSuccessMessage')
      // In focus, the message goes along to the plans. Otherwise the stopped step goes on, and if
      // there is none, or `isHere()` no longer holds, only an alert is shown.
      if (isFocused()) return openPlans({ successNotificationMessage: message })
      return goOn && isHere() ? goOn() : showAlert('success', message)
    }
    dispatch(setShowPlanUpdateApiError(true))
    if (isFocused()) return undefined
    // With a stopped step, the customer is brought back to this screen, where the error and the
    // changes are.
    return goOn && isHere()
      ? showPlan()
      : showAlert('error', t('Account.ManagePlanScreen.updateSubscriptionError'))
  })
  usePlanChangesGuard(
    (goOn) => save(isFocused() ? undefined : goOn),
    // A step above this screen may be done: its form has nothing left to ask.
    () => (isFocused() ? undefined : showPlan()),
  )

  useFocusEffect(
    useCallback(() => {
      // What has to be read stands at the top.
      if (hasFailed || successNotificationMessage) scrollRef.current?.scrollTo({ y: 0, animated: true })
    }, [hasFailed, successNotificationMessage]),
  )
  // What is told is told once. A screen that is gone has taken its parameters along.
  useFocusEffect(useCallback(() => () => void dispatch(setShowPlanUpdateApiError(false)), [dispatch]))
  // `addListener` returns its own unsubscribe function, which the effect hands on as its cleanup.
  useEffect(
    () => addListener('blur', () => setParams({ successNotificationMessage: undefined })),
    [addListener, setParams],
  )

  // A plan that was read before may have changed since. Once a change is begun, it stays in sight.
  const isKnown = changes.length > 0 || isSaving || !(query.isFetching || query.isError)
  // With a cached plan and no changes, `plan` stays undefined while the new read runs or after it
  // has failed. With one change waiting, the same read leaves the plan on the screen.
  const plan = isKnown ? query.currentData : undefined
  const addressId = plan?.deliveryAddress?.deliveryAddressId
  const deliveryType = plan?.deliveryMethod ?? 'HomeDelivery'
  // The query goes out with the held-back plan as its `currentData`, so that whoever draws the
  // loading state doesn't see a plan the screen isn't showing.
  return {
    plan,
    query: { ...query, currentData: plan },
    scrollRef,
    hasFailed,
    isSaving,
    // Takes no arguments, so that whatever a press hands over can't arrive as `goOn`.
    save: () => void save(),
    openPayment: () => open('SubscriptionPaymentDetailsScreen', { subscriptionId }),
    openCancellation: () => plan && open('CancellationSummaryScreen', { plan }),
    // Does nothing without a plan. The address goes along only for home delivery and only if there
    // is one; otherwise the key is left out altogether.
    openDelivery: () =>
      plan &&
      open('DeliveryDetailsScreen', {
        subscriptionId,
        deliveryType,
        subscriptionType: plan.planType,
        storeDetails: plan.storeDetails,
        ...(deliveryType === 'HomeDelivery' && addressId && { addressId }),
      }),
    // The id falls back to an empty string here, so the removal screen gets the key in any case.
    openRemoval: ({ subscriptionItemId, subscriptionType }: SubscriptionItem) =>
      open('RemoveItemConfirmationScreen', {
        subscriptionId,
        subscriptionItemId,
        subscriptionType,
        deliveryType,
        addressId: addressId ?? '',
      }),
  }
}
