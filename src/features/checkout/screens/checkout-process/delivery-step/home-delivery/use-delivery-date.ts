import { useEffect, useEffectEvent } from 'react'

import type { HomeDeliveryOption } from '@/api/contract/checkout'
import { useToast } from '@/components/design-system'
import { useSaveLatest } from '@/components/use-save-latest'
import { useSaveDeliveryDateMutation } from '@/features/checkout/checkout-api'
import { setDeliveryType } from '@/features/checkout/checkout-slice'
import { queueDeliverySave } from '@/features/checkout/delivery-queue'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export type DeliveryDateSettings = {
  homeDeliveryOptions: HomeDeliveryOption[]
  /** Told whether the date that is shown as chosen has been saved. */
  setDeliveryDateSelected: (isSelected: boolean) => void
}

export const useDeliveryDate = ({ homeDeliveryOptions, setDeliveryDateSelected }: DeliveryDateSettings) => {
  const { t } = useTranslation()
  const toast = useToast()
  const [saveDeliveryDate] = useSaveDeliveryDateMutation()
  const date = useSaveLatest(saveDeliveryDate, queueDeliverySave)
  const dispatch = useAppDispatch()
  const selectedDelivery = useAppSelector((state) => state.checkout.deliveryType)

  const onSelectDelivery = async ({ deliveryType, etaEndTime }: HomeDeliveryOption) => {
    dispatch(setDeliveryType(deliveryType))
    setDeliveryDateSelected(false)
    const answer = await date.choose({ deliveryDate: etaEndTime, deliveryType })
    if (!answer) return
    if (!answer.error) return setDeliveryDateSelected(true)
    logErrorToAppInsights(answer.error)
    toast.show({ message: t('Common.errors.generic'), variant: 'error' })
  }

  const validDeliveryPromiseOptions = homeDeliveryOptions.filter(({ status }) => status === 'Valid')
  const selectAtOnce = useEffectEvent(() => {
    const former = validDeliveryPromiseOptions.find(({ deliveryType }) => deliveryType === selectedDelivery)
    const option = former ?? validDeliveryPromiseOptions[0]
    if (option) void onSelectDelivery(option)
  })
  useEffect(() => selectAtOnce(), [homeDeliveryOptions])

  return {
    t,
    validDeliveryPromiseOptions,
    // What couldn't be saved is chosen again.
    selectedDelivery: date.state === 'failed' ? undefined : selectedDelivery,
    onSelectDelivery,
  }
}
