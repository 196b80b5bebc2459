import { useForm } from 'react-hook-form'

import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { getPrimaryPhone } from '@/features/registration/components/personal-details-form/use-personal-details-form'
import { deliveryDetailsSchema, formResolver, type FormValues } from '@/validation/schemas'

export type DeliveryDetailsFormValues = FormValues<typeof deliveryDetailsSchema>

/**
 * A form of a name, a mobile number and a UK address. The customer's record fills what isn't given, unless
 * `prefill` is off. What has been typed stays when the record arrives later.
 */
export const useDeliveryDetailsForm = (given: Partial<DeliveryDetailsFormValues> = {}, prefill = true) => {
  const { data: customer } = useGetCustomerQuery(!prefill)
  const values = {
    firstName: customer?.firstName ?? '',
    lastName: customer?.lastName ?? '',
    mobileNumber: getPrimaryPhone(customer) ?? '',
    line1: '',
    line2: '',
    city: '',
    postcode: '',
    checkbox: false,
    ...given,
  }
  return useForm({
    resolver: formResolver(deliveryDetailsSchema),
    mode: 'onTouched',
    defaultValues: values,
    values,
    resetOptions: { keepDirtyValues: true },
  })
}
