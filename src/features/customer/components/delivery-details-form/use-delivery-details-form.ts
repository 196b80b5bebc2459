import { useForm } from 'react-hook-form'

import type { Customer } from '@/api/contract/customers'
import { isDefined } from '@/api/guards'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { deliveryDetailsSchema, formResolver, type FormValues } from '@/validation/schemas'

import { getPrimaryPhone } from '../personal-details-form/use-personal-details-form'

export type DeliveryDetailsFormValues = FormValues<typeof deliveryDetailsSchema>

/** An address from before the app may lack a name or a number. An empty one was left empty. */
const withoutAbsent = <Fields extends object>(given: Fields) =>
  Object.fromEntries(Object.entries(given).filter(([, value]) => isDefined(value))) as Partial<Fields>

/** The customer's record fills what isn't given. */
export const deliveryDetailsOf = (
  customer: Customer | undefined,
  given: Partial<DeliveryDetailsFormValues>,
) => ({
  firstName: customer?.firstName ?? '',
  lastName: customer?.lastName ?? '',
  mobileNumber: getPrimaryPhone(customer) ?? '',
  line1: '',
  line2: '',
  city: '',
  postcode: '',
  checkbox: false,
  ...withoutAbsent(given),
})

/**
 * A form of a name, a mobile number and a UK address. The customer's record fills what isn't given, unless
 * `prefill` is off. What has been typed stays when the record arrives later.
 */
export const useDeliveryDetailsForm = (given: Partial<DeliveryDetailsFormValues> = {}, prefill = true) => {
  const { data: customer } = useGetCustomerQuery({ skip: !prefill })
  const values = deliveryDetailsOf(customer, given)
  return useForm({
    resolver: formResolver(deliveryDetailsSchema),
    mode: 'onTouched',
    defaultValues: values,
    values,
    resetOptions: { keepDirtyValues: true },
  })
}
