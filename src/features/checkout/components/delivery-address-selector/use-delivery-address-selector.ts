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
  const [heldId] = useState(useAppSelector(selectSavedDeliveryAddressId))
  const [heldAddress] = useState(useAppSelector(selectDeliveryAddress))
  const [pressedId, setPressedId] = useState<string>()
  const [pressedTab, setPressedTab] = useState<SavedDetailsTabId>()
  const [primaryMark, setPrimaryMark] = useState('')

  const addresses = chosenFirst(customer?.deliveryAddresses ?? [], heldId)
  const held = addresses.find(({ id }) => id === heldId)
  const chosenAtFirst = held ?? addresses.find(({ isPrimary }) => isPrimary)
  // A new address that the checkout already holds is there to be changed.
  const holdsNewAddress = heldAddress.postcode !== '' && !heldAddress.id
  const startsNew = !isLoading && (!addresses.length || holdsNewAddress)

  const tellWhereItStarts = useEffectEvent(() => {
    if (startsNew) onTabPress('new')
    if (!held && chosenAtFirst) onSavedAddressSelection(chosenAtFirst)
  })
  useEffect(() => {
    if (!isLoading) tellWhereItStarts()
  }, [isLoading])

  return {
    addresses,
    chosenId: pressedId ?? chosenAtFirst?.id,
    primaryMark,
    selectedTab: pressedTab ?? (startsNew ? 'new' : 'saved'),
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
