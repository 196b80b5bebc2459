import { useState } from 'react'

import { usePersonalDetailsForm } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useAppSelector } from '@/store/hooks'

import { useGivenContact } from '../use-given-contact'
import { typedInto } from '../use-note-typed'

/** Who collects an order, and in which store. It outlives a look at the home delivery. */
export const useCollector = () => {
  const [typed] = useState(useAppSelector((state) => state.checkout.typedDelivery?.collector))
  const form = usePersonalDetailsForm({ ...useGivenContact(), ...typed })
  const [selectedStore, setSelectedStore] = useState(
    useAppSelector((state) => state.checkout.clickAndCollectSelectedStore),
  )
  return { form, selectedStore, setSelectedStore, readTyped: () => typedInto(form, typed) }
}

export type Collector = ReturnType<typeof useCollector>
