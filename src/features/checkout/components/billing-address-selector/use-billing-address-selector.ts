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
  const [selectedTab, setSelectedTab] = useState<SavedDetailsTabId>('saved')
  const [chosenId, setChosenId] = useState('')
  const [lastCardAddressId, setLastCardAddressId] = useState('')
  const addresses = chosenFirst(customer?.billingAddresses ?? [], billingAddressId)
  const isEmpty = addresses.length === 0
  const addressOfCard = addresses.find(({ id }) => id === billingAddressId)

  const selectTab = (tab: SavedDetailsTabId) => {
    setSelectedTab(tab)
    onTabPress(tab)
  }
  const selectAddress = (address: CustomerAddress) => {
    setChosenId(address.id)
    onSavedAddressSelection(address)
  }

  const followCard = useEffectEvent(() => {
    if (!addressOfCard || addressOfCard.id === lastCardAddressId) return
    setLastCardAddressId(addressOfCard.id)
    selectAddress(addressOfCard)
  })
  useEffect(() => followCard(), [addressOfCard?.id])

  const openNewTab = useEffectEvent(() => selectTab('new'))
  useEffect(() => {
    if (isEmpty && !isLoading) openNewTab()
  }, [isEmpty, isLoading])

  return { addresses, chosenId, selectedTab, selectTab, selectAddress }
}
