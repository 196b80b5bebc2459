import { useEffect, useEffectEvent, useRef } from 'react'

import type { HomeDeliveryOption } from '@/api/contract/checkout'
import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { useSaveDeliveryDateMutation } from '@/features/checkout/checkout-api'
import { setDeliveryType } from '@/features/checkout/checkout-slice'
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
  const dispatch = useAppDispatch()
  const selectedDelivery = useAppSelector((state) => state.checkout.deliveryType)
  // Saved one after the other, so that the last choice is the one that stays.
  const turn = useRef<Promise<unknown>>(Promise.resolve())
  const latest = useRef<HomeDeliveryOption>(undefined)

  const onSelectDelivery = async (option: HomeDeliveryOption) => {
    const { deliveryType, etaEndTime } = option
    dispatch(setDeliveryType(deliveryType))
    setDeliveryDateSelected(false)
    latest.current = option
    const saving = turn.current.then(() =>
      latest.current === option ? saveDeliveryDate({ deliveryDate: etaEndTime, deliveryType }) : undefined,
    )
    turn.current = saving
    const result = await saving
    if (!result || latest.current !== option) return
    if (hasData(result)) return setDeliveryDateSelected(true)
    logErrorToAppInsights(result.error)
    toast.show({ message: t('Common.errors.generic'), variant: 'error' })
  }

  const validDeliveryPromiseOptions = homeDeliveryOptions.filter(({ status }) => status === 'Valid')
  const selectAtOnce = useEffectEvent(() => {
    const former = validDeliveryPromiseOptions.find(({ deliveryType }) => deliveryType === selectedDelivery)
    const option = former ?? validDeliveryPromiseOptions[0]
    if (option) void onSelectDelivery(option)
  })
  useEffect(() => {
    selectAtOnce()
    return () => {
      latest.current = undefined
    }
  }, [homeDeliveryOptions])

  return { t, validDeliveryPromiseOptions, selectedDelivery, onSelectDelivery }
}
