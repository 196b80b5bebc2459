import { useForm } from 'react-hook-form'

import { selectDeliveryAddress } from '@/features/checkout/checkout-slice'
import { useAppSelector } from '@/store/hooks'
import { addressSchema, formResolver, type FormValues } from '@/validation/schemas'

export type AddressFormValues = FormValues<typeof addressSchema>

const empty = { line1: '', line2: '', city: '', postcode: '' }

/** A form of an address alone, filled in with the checkout's delivery address unless that is switched off. */
export const useAddressForm = (prefill = true) => {
  const { line1, line2, city, postcode } = useAppSelector(selectDeliveryAddress)
  return useForm({
    resolver: formResolver(addressSchema),
    mode: 'onChange',
    defaultValues: { checkbox: false, ...(prefill ? { line1, line2, city, postcode } : empty) },
  })
}
