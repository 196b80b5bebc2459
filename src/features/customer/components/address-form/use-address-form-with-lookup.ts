import { useState } from 'react'
import { useFormContext } from 'react-hook-form'

import type { LookupAddress } from '@/api/contract/checkout'

import type { AddressFormValues } from './use-address-form'

type Settings = {
  onAddressSelection?: ((address: LookupAddress) => void) | undefined
  onAddressReset?: (() => void) | undefined
}

const fields = ['line1', 'line2', 'city', 'postcode'] as const

/** Whether an address is looked up or typed. One that the form holds already is there to be edited. */
export const useAddressFormWithLookup = ({ onAddressSelection, onAddressReset }: Settings) => {
  const { control, setValue, getValues, resetField, formState } = useFormContext<AddressFormValues>()
  const given = formState.defaultValues?.postcode ?? ''
  const [isTyped, setIsTyped] = useState(given !== '' || Boolean(getValues('line1')))
  const [known, setKnown] = useState(given)
  if (given !== known) {
    setKnown(given)
    if (given) setIsTyped(true)
  }

  const handleAddressSelection = (address: LookupAddress) => {
    for (const field of fields)
      setValue(field, address[field] ?? '', { shouldDirty: true, shouldValidate: true })
    setIsTyped(true)
    onAddressSelection?.(address)
  }

  const handleViewSwitchTextPress = () => {
    onAddressReset?.()
    setIsTyped(!isTyped)
    for (const field of fields) resetField(field)
  }

  return {
    control,
    isAddressFormDisplayed: isTyped,
    handleAddressSelection,
    handleViewSwitchTextPress,
  }
}
