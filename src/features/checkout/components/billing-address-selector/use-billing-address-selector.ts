import { useEffect, useEffectEvent, useState } from 'react'

import type { CustomerAddress } from '@/api/contract/customers'
import type { SavedDetailsTabId } from '@/components/design-system'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'

import { chosenFirst } from '../chosen-first'

export type BillingAddressSelection = {
  /** Runs for a pressed address, and for the one that belongs to a newly chosen payment card. */
  onSavedAddressSelection: (address: CustomerAddress) => void
  onTabPress: (tab: SavedDetailsTabId) => void
  /** The billing address of the payment card that is chosen elsewhere on the screen. */
  billingAddressId?: string | undefined
}

export const useBillingAddressSelector = ({
  onSavedAddressSelection,
  onTabPress,
  billingAddressId,
}: BillingAddressSelection) => {
  const { data: customer, isLoading } = useGetCustomerQuery()
  const [pressedTab, setPressedTab] = useState<SavedDetailsTabId>()
  const [chosenId, setChosenId] = useState<string>()
  const [cardAddressId, setCardAddressId] = useState<string>()
  const addresses = chosenFirst(customer?.billingAddresses ?? [], billingAddressId)
  const hasNone = !isLoading && !addresses.length

  // Another payment card brings its own address, whatever was pressed before.
  const addressOfCard = addresses.find(({ id }) => id === billingAddressId)
  if (addressOfCard && addressOfCard.id !== cardAddressId) {
    setCardAddressId(addressOfCard.id)
    setChosenId(addressOfCard.id)
  }

  const tellCardAddress = useEffectEvent(() => {
    if (addressOfCard) onSavedAddressSelection(addressOfCard)
  })
  useEffect(() => tellCardAddress(), [cardAddressId])
  const tellNewTab = useEffectEvent(() => onTabPress('new'))
  useEffect(() => {
    if (hasNone) tellNewTab()
  }, [hasNone])

  return {
    addresses,
    chosenId,
    selectedTab: hasNone ? 'new' : (pressedTab ?? 'saved'),
    selectTab: (tab: SavedDetailsTabId) => {
      setPressedTab(tab)
      onTabPress(tab)
    },
    selectAddress: (address: CustomerAddress) => {
      setChosenId(address.id)
      onSavedAddressSelection(address)
    },
  }
}
