import { useEffect, useEffectEvent, useState } from 'react'

import type { CustomerAddress } from '@/api/contract/customers'
import type { SavedDetailsTabId } from '@/components/design-system'
import { selectDeliveryAddress, selectSavedDeliveryAddressId } from '@/features/checkout/checkout-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useAppSelector } from '@/store/hooks'

import { chosenFirst } from '../chosen-first'

export type DeliveryAddressSelection = {
  /** Runs for a pressed address, and once for the one that is chosen from the start. */
  onSavedAddressSelection: (address: CustomerAddress) => void
  onTabPress: (tab: SavedDetailsTabId) => void
  onSaveAsPrimaryAddress?: ((addressId: string) => void) | undefined
}

export const useDeliveryAddressSelector = ({
  onSavedAddressSelection,
  onTabPress,
  onSaveAsPrimaryAddress,
}: DeliveryAddressSelection) => {
  const { data: customer, isLoading } = useGetCustomerQuery()
  const heldId = useAppSelector(selectSavedDeliveryAddressId)
  const heldAddress = useAppSelector(selectDeliveryAddress)
  const [firstId] = useState(heldId)
  const [chosenId, setChosenId] = useState(heldId)
  const [primaryMark, setPrimaryMark] = useState('')
  const [selectedTab, setSelectedTab] = useState<SavedDetailsTabId>('saved')
  const addresses = chosenFirst(customer?.deliveryAddresses ?? [], firstId)

  const selectTab = (tab: SavedDetailsTabId) => {
    setSelectedTab(tab)
    onTabPress(tab)
  }
  const selectAddress = (address: CustomerAddress) => {
    setChosenId(address.id)
    onSavedAddressSelection(address)
  }

  const begin = useEffectEvent(() => {
    // A new address that the checkout already holds is there to be changed.
    if (!addresses.length || (heldAddress.postcode && !heldAddress.id)) return selectTab('new')
    if (addresses.some(({ id }) => id === chosenId)) return undefined
    const primary = addresses.find(({ isPrimary }) => isPrimary)
    return primary && selectAddress(primary)
  })
  useEffect(() => {
    if (!isLoading) begin()
  }, [isLoading])

  return {
    addresses,
    chosenId,
    primaryMark,
    selectedTab,
    selectTab,
    selectAddress,
    togglePrimaryMark: (id: string) => {
      onSaveAsPrimaryAddress?.(id)
      setPrimaryMark(id === primaryMark ? '' : id)
    },
  }
}
