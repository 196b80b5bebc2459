import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import { useGetHomeDeliveryOptionsMutation } from '@/features/checkout/checkout-api'
import { selectCheckoutId } from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'

/** The ways of delivery to a postcode, asked for anew whenever the shopper comes back to the screen. */
export const useDeliveryPromise = (postcode: string | undefined) => {
  const { t } = useTranslation()
  const toast = useToast()
  const isFocused = useIsFocused()
  const checkoutId = useAppSelector(selectCheckoutId)
  const [getOptions, { data, isLoading, isError }] = useGetHomeDeliveryOptionsMutation()
  // A date counts only with the options that it was chosen from.
  const [datedOptions, setDatedOptions] = useState<typeof data>()

  const load = async () => {
    if (!postcode || !checkoutId) return
    if (hasData(await getOptions({ postcode: postcode.replace(/\s/g, ''), checkoutId }))) return
    toast.show({ message: t('Common.errors.generic'), variant: 'error' })
  }
  const begin = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) void begin()
  }, [postcode, isFocused, checkoutId])

  return {
    homeDeliveryOptions: data?.homeDeliveryOptionDetails,
    isLoadingPromise: isLoading,
    hasPromiseFailed: isError,
    tryAgain: () => void load(),
    deliveryDateSelected: data !== undefined && data === datedOptions,
    setDeliveryDateSelected: (isSelected: boolean) => setDatedOptions(isSelected ? data : undefined),
  }
}
