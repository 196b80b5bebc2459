import { useForm } from 'react-hook-form'

import { addressSchema, formResolver, type FormValues } from '@/validation/schemas'

export type AddressFormValues = FormValues<typeof addressSchema>

const empty = { line1: '', line2: '', city: '', postcode: '', checkbox: false }

/** A form of an address alone, with what it starts with. */
export const useAddressForm = (start?: Partial<AddressFormValues>) =>
  useForm({
    resolver: formResolver(addressSchema),
    mode: 'onChange',
    defaultValues: { ...empty, ...start },
  })
