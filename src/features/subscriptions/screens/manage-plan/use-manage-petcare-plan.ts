import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import type { SubscriptionItem } from '@/api/contract/subscriptions'
import { useModal } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import {
  clearManagePlanUpdatedItems,
  selectIsPlanUpdateLoading,
  selectManagePlanUpdatedItems,
  selectShowPlanUpdateApiError,
  setIsPlanUpdateLoading,
  setShowPlanUpdateApiError,
} from '@/features/customer/account-slice'
import {
  useGetSubscriptionByIdQuery,
  useUpdateSubscriptionMutation,
} from '@/features/customer/subscriptions-api'
import { useOpenPlans } from '@/features/customer/use-open-plans'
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
  const { setParams, isFocused } = useNavigation()
  const modal = useModal()
  const scrollRef = useRef<ScrollViewInstance>(null)
  const query = useGetSubscriptionByIdQuery(subscriptionId)
  const [updateSubscription] = useUpdateSubscriptionMutation()
  const items = useAppSelector(selectManagePlanUpdatedItems)
  const hasFailed = useAppSelector(selectShowPlanUpdateApiError)

  const [save] = useOneAtATime(async () => {
    dispatch(setShowPlanUpdateApiError(false))
    setParams({ successNotificationMessage: undefined })
    if (!items.length) return openPlans()
    dispatch(setIsPlanUpdateLoading(true))
    const { error } = await updateSubscription({ subscriptionId, items })
    dispatch(setIsPlanUpdateLoading(false))
    if (error) return dispatch(setShowPlanUpdateApiError(true))
    dispatch(clearManagePlanUpdatedItems())
    // The customer may have gone on, or been about to: then there is nothing left to ask.
    if (!isFocused()) return undefined
    modal.close()
    const message = t('Account.ManagePlanScreen.updateSubscriptionSuccessMessage')
    return openPlans({ successNotificationMessage: message })
  })
  usePlanChangesGuard(save)

  // What has to be read stands at the top.
  useEffect(() => {
    if (hasFailed || successNotificationMessage) scrollRef.current?.scrollTo({ y: 0, animated: true })
  }, [hasFailed, successNotificationMessage])
  useFocusEffect(useCallback(() => () => void dispatch(setShowPlanUpdateApiError(false)), [dispatch]))

  const plan = query.currentData
  const addressId = plan?.deliveryAddress?.deliveryAddressId
  const deliveryType = plan?.deliveryMethod ?? 'HomeDelivery'
  return {
    query,
    scrollRef,
    hasFailed,
    isSaving: useAppSelector(selectIsPlanUpdateLoading),
    save,
    openPayment: () => open('SubscriptionPaymentDetailsScreen', { subscriptionId }),
    openCancellation: () => plan && open('CancellationSummaryScreen', { plan }),
    openDelivery: () =>
      plan &&
      open('DeliveryDetailsScreen', {
        subscriptionId,
        deliveryType,
        subscriptionType: plan.planType,
        storeDetails: plan.storeDetails,
        ...(deliveryType === 'HomeDelivery' && addressId && { addressId }),
      }),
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
