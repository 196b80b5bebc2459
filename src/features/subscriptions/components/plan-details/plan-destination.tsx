import { useState } from 'react'

import type { Subscription } from '@/api/contract/subscriptions'
import { SavedAddress, StoreCard } from '@/components/design-system'
import { groupOpeningTimes } from '@/features/pet-care-centres/group-opening-times'

type PlanDestinationProps = {
  plan: Pick<Subscription, 'deliveryMethod' | 'deliveryAddress' | 'storeDetails'>
  /** Without it nothing can be changed here. */
  onEdit?: () => void
}

const nothing = () => undefined

/** Where a plan's orders go: to an address or to a store. */
export function PlanDestination({ plan, onEdit }: PlanDestinationProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  const { deliveryMethod, deliveryAddress, storeDetails } = plan
  if (deliveryMethod === 'HomeDelivery')
    return deliveryAddress ? (
      <SavedAddress
        address={{ ...deliveryAddress, id: deliveryAddress.addressId, isPrimary: false }}
        presentation="pressable"
        hideRightIcon={!onEdit}
        onSelect={onEdit}
        onRightIconPress={onEdit}
      />
    ) : null
  const { name, address, geolocation, openingTimes } = storeDetails ?? {}
  if (!name || !geolocation || !address) return null
  return (
    <StoreCard
      name={name}
      address={{ ...address, postcode: address.postcode ?? '' }}
      geolocation={geolocation}
      openingTimes={groupOpeningTimes(openingTimes ?? undefined)}
      distance=""
      isSelectable={false}
      hideAvailability
      canShowCollectionDetails
      expanded={isExpanded}
      showEditButton={Boolean(onEdit)}
      onRightIconPress={onEdit}
      onCardPress={nothing}
      onShowDetailsPress={() => setIsExpanded(!isExpanded)}
    />
  )
}
