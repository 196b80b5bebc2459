import { useEffect, useState } from 'react'
import { useFormState, useWatch } from 'react-hook-form'

import type { SavedDetailsTabId } from '@/components/design-system'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { selectDeliveryAddress, selectSavedDeliveryAddressId } from '@/features/checkout/checkout-slice'
import { useDeliveryDetailsForm } from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useAppSelector } from '@/store/hooks'
import { postcodeIn } from '@/validation/postcode'

import { useGivenContact } from '../use-given-contact'
import { typedInto } from '../use-note-typed'

/** Where an order is to go: a saved address or a new one. It outlives a look at the stores. */
export const useAddressChoice = () => {
  const { data: basket } = useGetBasketQuery()
  // A plan delivers there again.
  const isReusedByPlan =
    basket?.items.some((line) => line.productSubscriptionResponse?.itemType === 'SubscriptionOnly') ?? false
  const { id, line1, line2 = '', city, postcode } = useAppSelector(selectDeliveryAddress)
  const holdsNewAddress = !id && postcode !== ''
  const [typed] = useState(useAppSelector((state) => state.checkout.typedDelivery))
  const [tab, setTab] = useState<SavedDetailsTabId>(typed?.tab ?? (holdsNewAddress ? 'new' : 'saved'))
  const sentAddressId = useAppSelector(selectSavedDeliveryAddressId)
  const [addressId, setAddressId] = useState(typed?.addressId ?? sentAddressId)

  const form = useDeliveryDetailsForm({
    ...(holdsNewAddress && { line1, line2, city, postcode }),
    ...useGivenContact(),
    ...typed?.address,
  })
  const { setValue, control } = form
  useEffect(() => {
    if (isReusedByPlan) setValue('checkbox', true, { shouldDirty: true })
  }, [isReusedByPlan, setValue])

  const [street, town, code] = useWatch({ control, name: ['line1', 'city', 'postcode'] })
  const { touchedFields } = useFormState({ control, name: 'postcode' })
  // A district such as "EC1A" counts as a postcode, but is on the way to a whole one until the field is left.
  const isWritten = Boolean(touchedFields.postcode) || /\d[a-z]{2}\s*$/i.test(code)
  return {
    tab,
    setTab,
    addressId,
    setAddressId,
    form,
    enteredPostcode: street && town && isWritten ? postcodeIn(code) : undefined,
    isReusedByPlan,
    readTyped: () => ({ tab, addressId, address: typedInto(form, typed?.address) }),
  }
}

export type AddressChoice = ReturnType<typeof useAddressChoice>
