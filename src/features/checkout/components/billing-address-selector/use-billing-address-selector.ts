import { useState } from 'react'

import type { SavedDetailsTabId } from '@/components/design-system'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'

import { chosenFirst } from '../chosen-first'

type Settings = {
  /** The billing address of the payment card that is chosen elsewhere on the screen. */
  billingAddressId?: string | undefined
  /** Chosen until another one is, however late it is known. */
  startingAddressId?: string | undefined
  /** So is the primary address, where there is no other start. */
  startsWithPrimary?: boolean
}

/**
 * Which billing address is chosen: the screen calls this and hands the whole result to its `BillingAddressSelector`,
 * so that what is sent is what is shown.
 */
export const useBillingAddressSelector = ({
  billingAddressId,
  startingAddressId,
  startsWithPrimary = false,
}: Settings = {}) => {
  const { currentData: customer, isLoading } = useGetCustomerQuery()
  const [pressedTab, selectTab] = useState<SavedDetailsTabId>()
  const [pressed, setPressed] = useState<{ id: string; besides: string | undefined }>()
  const addresses = chosenFirst(customer?.billingAddresses ?? [], billingAddressId ?? startingAddressId)
  const isEmpty = !isLoading && !addresses.length
  // A first address that arrives later leaves the form in front.
  if (customer && isEmpty && pressedTab !== 'new') selectTab('new')

  // Another payment card brings its own address, whatever was pressed before.
  const addressOfCard = addresses.find(({ id }) => id === billingAddressId)
  const isPressLater = !addressOfCard || pressed?.besides === billingAddressId
  const addressPressed = isPressLater ? addresses.find(({ id }) => id === pressed?.id) : undefined
  const start = addresses.find(({ id }) => id === startingAddressId)
  const primary = startsWithPrimary ? addresses.find(({ isPrimary }) => isPrimary) : undefined

  return {
    addresses,
    billingAddressId,
    chosenAddress: addressPressed ?? addressOfCard ?? start ?? primary,
    selectedTab: isEmpty ? 'new' : (pressedTab ?? 'saved'),
    selectTab,
    selectAddress: ({ id }: { id: string }) => setPressed({ id, besides: billingAddressId }),
  }
}
