import { useForm } from 'react-hook-form'

import type { PersonalDetailsBody } from '@/api/contract/checkout'
import type { Customer } from '@/api/contract/customers'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { createPersonalDetailsSchema, formResolver, type FormValues } from '@/validation/schemas'

export type PersonalDetailsValues = FormValues<typeof createPersonalDetailsSchema>

export const getPrimaryPhone = (customer: Customer | undefined) =>
  customer?.phones?.find(({ isPrimary }) => isPrimary)?.number

export const personalDetailsOf = (customer: Customer | undefined) => ({
  firstName: customer?.firstName ?? '',
  lastName: customer?.lastName ?? '',
  mobileNumber: getPrimaryPhone(customer) ?? '',
  emailAddress: customer?.email.emailAddress || undefined,
})

/** The person as the retailer takes them, from any form that asks for them. */
export const contactOf = ({
  firstName,
  lastName,
  mobileNumber: phoneNumber,
}: PersonalDetailsValues): PersonalDetailsBody => ({ firstName, lastName, phoneNumber })

/**
 * A form of personal details, filled in from the customer's record. What is given wins over the record, and
 * what has been typed over both.
 */
export const usePersonalDetailsForm = (given?: Partial<PersonalDetailsValues>) => {
  const { data: customer } = useGetCustomerQuery()
  const values = { ...personalDetailsOf(customer), ...given }
  return useForm({
    resolver: formResolver(createPersonalDetailsSchema),
    mode: 'onTouched',
    defaultValues: values,
    values,
    resetOptions: { keepDirtyValues: true },
  })
}
