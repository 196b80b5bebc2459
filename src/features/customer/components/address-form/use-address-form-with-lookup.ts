import { useState } from 'react'
import { useFormContext, useFormState } from 'react-hook-form'
import { Platform } from 'react-native'

import type { LookupAddress } from '@/api/contract/checkout'

import type { AddressFormValues } from './use-address-form'

type Settings = {
  onAddressSelection?: ((address: LookupAddress) => void) | undefined
  onAddressReset?: (() => void) | undefined
}

const fields = ['line1', 'line2', 'city', 'postcode'] as const

/** Whoever has gone on while the address was on its way types where they are. */
const isFocusFree = () => Platform.OS === 'web' && document.activeElement === document.body

/**
 * Whether an address is looked up or typed. One that the form holds already is there to be edited. While one is
 * looked up the form holds none, so that nothing can be saved that nobody picked.
 */
export const useAddressFormWithLookup = ({ onAddressSelection, onAddressReset }: Settings) => {
  const { control, setValue, getValues, resetField, clearErrors } = useFormContext<AddressFormValues>()
  const given = useFormState({ control }).defaultValues?.postcode ?? ''
  const [isTyped, setIsTyped] = useState(() => getValues(fields).some(Boolean))
  const [takesFocus, setTakesFocus] = useState(false)
  const [known, setKnown] = useState(given)
  if (given !== known) {
    setKnown(given)
    if (given) setIsTyped(true)
  }

  const handleAddressSelection = (address: LookupAddress) => {
    for (const field of fields)
      setValue(field, address[field] ?? '', { shouldDirty: true, shouldValidate: true })
    setIsTyped(true)
    setTakesFocus(isFocusFree())
    onAddressSelection?.(address)
  }

  const handleViewSwitchTextPress = () => {
    onAddressReset?.()
    setIsTyped(!isTyped)
    for (const field of fields) {
      if (isTyped) setValue(field, '', { shouldDirty: true })
      else resetField(field)
    }
    if (isTyped) clearErrors(fields)
    setTakesFocus(Platform.OS === 'web')
  }

  return {
    control,
    isAddressFormDisplayed: isTyped,
    /** What had the focus is gone, or far below. A phone's keyboard would cover what was found. */
    takesFocus,
    handleAddressSelection,
    handleViewSwitchTextPress,
  }
}
