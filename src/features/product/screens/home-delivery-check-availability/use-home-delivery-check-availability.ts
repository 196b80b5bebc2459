import { useState } from 'react'

import type { DeliveryPromiseResponse, DeliveryType } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { useLatest } from '@/components/use-latest'
import { useDeliveryPromiseMutation } from '@/features/availability/availability-api'
import { selectCustomerRecentLocationSearch } from '@/features/customer/customer-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { postcodeIn } from '@/validation/postcode'

export type HomeDeliverySheetPayload = {
  products: { productId: string; quantity: number }[]
  price?: number
  isTidewell?: boolean
  isHealthPlan?: boolean
}

export const deliveryTypes = ['Standard', 'NextDay', 'SameDay'] as const satisfies DeliveryType[]

/** Asks which home-delivery methods reach a postcode. */
export const useHomeDeliveryCheckAvailability = ({ products }: HomeDeliverySheetPayload) => {
  const { t } = useTranslation()
  const remembered = useAppSelector(selectCustomerRecentLocationSearch)
  const [enteredLocation, setEnteredLocation] = useState(remembered ?? '')
  const [searchBarErrorText, setSearchBarErrorText] = useState('')
  const [result, setResult] = useState<WithLists<DeliveryPromiseResponse>>()
  const [isLoading, setIsLoading] = useState(false)
  const [askForPromise] = useDeliveryPromiseMutation()
  const begin = useLatest()

  const handleOnSubmit = async () => {
    const postcode = postcodeIn(enteredLocation)
    if (!postcode) {
      setSearchBarErrorText(t('ProductDetails.homeDelivery.postcodeWarning'))
      return
    }
    const isLatest = begin()
    setSearchBarErrorText('')
    setIsLoading(true)
    const { data } = await askForPromise({
      deliveryMethods: deliveryTypes.map((deliveryType) => ({ deliveryType, postcode })),
      lineItems: products.slice(0, 1).map(({ productId }) => ({ productId, quantity: 1 })),
    })
    // The keyboard's search key still sends while an answer is awaited: only the last one counts.
    if (!isLatest()) return
    setIsLoading(false)
    if (data) setResult(data)
    else setSearchBarErrorText(t('Common.errors.generic'))
  }

  return {
    isLoading,
    enteredLocation,
    searchBarErrorText,
    handleOnSubmit,
    handleClearPress: () => setEnteredLocation(''),
    handleLocationEntry: (text: string) => {
      setSearchBarErrorText('')
      setEnteredLocation(text)
    },
    statusOf: (method: DeliveryType) =>
      result?.deliveryPromiseOptionDetails.find(({ deliveryType }) => deliveryType === method)?.status,
  }
}
