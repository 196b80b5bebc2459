import { useEffect, useEffectEvent, useState } from 'react'

import type { CustomerAddress } from '@/api/contract/customers'
import type { SavedDetailsTabId } from '@/components/design-system'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'

import { chosenFirst } from '../chosen-first'

export type DeliveryAddressSelection = {
  /** The saved address that is chosen to begin with; without it, the customer's primary one. */
  startingAddressId?: string | undefined
  /** Off where the start is an address that the customer may not have kept: nothing else is chosen unasked. */
  startsWithPrimary?: boolean | undefined
  /** Begins with the form, since it holds a new address already. */
  startsWithNewAddress?: boolean | undefined
  /** Runs for a pressed address, and for a primary one that is chosen by itself. */
  onSavedAddressSelection: (address: CustomerAddress) => void
  /** Runs for a pressed tab, and for one that opens by itself. */
  onTabPress: (tab: SavedDetailsTabId) => void
  onSaveAsPrimaryAddress?: ((addressId: string) => void) | undefined
}

export const useDeliveryAddressSelector = ({
  startingAddressId,
  startsWithPrimary = true,
  startsWithNewAddress = false,
  onSavedAddressSelection,
  onTabPress,
  onSaveAsPrimaryAddress,
}: DeliveryAddressSelection) => {
  const { data: customer } = useGetCustomerQuery()
  // What is chosen later doesn't move the cards about.
  const [firstId] = useState(startingAddressId)
  const [startsNew] = useState(startsWithNewAddress)
  const [pressedId, setPressedId] = useState<string>()
  const [pressedTab, setPressedTab] = useState<SavedDetailsTabId>()
  const [primaryMark, setPrimaryMark] = useState('')

  const addresses = chosenFirst(customer?.deliveryAddresses ?? [], firstId)
  const given = addresses.find(({ id }) => id === firstId)
  const primary = given || !startsWithPrimary ? undefined : addresses.find(({ isPrimary }) => isPrimary)

  // A first address that arrives later leaves the form in front.
  const [startedEmpty, setStartedEmpty] = useState<boolean>()
  if (customer && startedEmpty === undefined) setStartedEmpty(!addresses.length)
  const tabByItself = startsNew || startedEmpty ? 'new' : 'saved'
  const tellTab = useEffectEvent(() => {
    if (!pressedTab) onTabPress(tabByItself)
  })
  useEffect(() => tellTab(), [tabByItself])

  const tellPrimary = useEffectEvent(() => {
    if (primary && !pressedId) onSavedAddressSelection(primary)
  })
  useEffect(() => tellPrimary(), [primary?.id])

  return {
    addresses,
    chosenId: pressedId ?? (given ?? primary)?.id,
    primaryMark,
    selectedTab: pressedTab ?? tabByItself,
    selectTab: (tab: SavedDetailsTabId) => {
      setPressedTab(tab)
      onTabPress(tab)
    },
    selectAddress: (address: CustomerAddress) => {
      setPressedId(address.id)
      onSavedAddressSelection(address)
    },
    togglePrimaryMark: (id: string) => {
      onSaveAsPrimaryAddress?.(id)
      setPrimaryMark(id === primaryMark ? '' : id)
    },
  }
}
