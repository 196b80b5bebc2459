import { useState } from 'react'
import { useFormState } from 'react-hook-form'

import type { CustomerAddress } from '@/api/contract/customers'
import { hasData } from '@/api/guards'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { useToast } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import {
  completeHomeDelivery,
  setDeliveryAddress,
  setSelectedDeliveryAddressId,
} from '@/features/checkout/checkout-slice'
import { chosenFirst } from '@/features/checkout/components/chosen-first'
import {
  useEditDeliveryAddressMutation,
  usePostPrimaryAddressMutation,
} from '@/features/customer/addresses-api'
import {
  contactOf,
  usePersonalDetailsForm,
} from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useReadCustomerMutation } from '@/features/customer/customer-api'
import { useSavePersonalDetailsMutation } from '@/features/customer/personal-details-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { explainRefusal, type DeliverySending, type SendingResult } from '../use-send-delivery'
import type { AddressChoice } from './use-address-choice'
import { useDeliveryPromise } from './use-delivery-promise'
import { usePostAddress } from './use-post-address'

/** Customers from before the app have a default address without a phone number. */
const lacksPhoneNumber = (addresses: CustomerAddress[]) => {
  const primary = addresses.find(({ isPrimary }) => isPrimary)
  return primary !== undefined && !primary.phoneNumber
}

export const useHomeDelivery = (choice: AddressChoice, { sendDelivery, ...sending }: DeliverySending) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const { data: customer } = useGetCustomerQuery()
  // What the address list shows at first; it keeps its own order from there.
  const [start] = useState({
    startingAddressId: choice.addressId,
    startsWithNewAddress: choice.tab === 'new',
  })
  const [primaryChoice, setPrimaryChoice] = useState('')
  const [readCustomer] = useReadCustomerMutation()
  const [savePersonalDetails] = useSavePersonalDetailsMutation()
  const [postPrimaryAddress] = usePostPrimaryAddressMutation()
  const [editDeliveryAddress] = useEditDeliveryAddressMutation()
  const { postSavedAddress, postNewAddress } = usePostAddress()

  const savedAddresses = customer?.deliveryAddresses ?? []
  const usesSaved = isSignedIn && choice.tab === 'saved'
  const savedAddress = usesSaved ? savedAddresses.find(({ id }) => id === choice.addressId) : undefined
  const isMigratedUserWithNoPhoneNumber = usesSaved && lacksPhoneNumber(savedAddresses)

  const personalDetails = usePersonalDetailsForm()
  const postcode = usesSaved ? savedAddress?.postcode : choice.enteredPostcode
  const promise = useDeliveryPromise(postcode)
  const { isValid } = useFormState({ control: choice.form.control })

  /** Asks nothing of the checkout until the number is kept: the checkout copies it from the address. */
  const addPhoneNumber = async (chosen: CustomerAddress) => {
    const person = await checkedValues(personalDetails)
    if (!person) return false
    const contact = contactOf(person)
    if (!hasData(await savePersonalDetails(contact))) return false
    // The rest of it stays as it is by now, whatever is shown.
    const { data: now } = await readCustomer()
    if (!now) return false
    // The default address comes last: as long as it lacks the number, the next try asks for it again.
    for (const { id, inUse: _inUse, ...address } of chosenFirst(now.deliveryAddresses, chosen.id)) {
      if (address.phoneNumber || (id !== chosen.id && !address.isPrimary)) continue
      const updatedAddress = { ...address, phoneNumber: contact.phoneNumber }
      const answer = await editDeliveryAddress({ addressId: id, updatedAddress })
      // An order to another address needn't wait for the default one.
      if (id === chosen.id && !hasData(answer)) return false
    }
    return true
  }

  const send = async (): Promise<SendingResult> => {
    // The mark is shown with the chosen address only.
    if (savedAddress?.id === primaryChoice && customer)
      await postPrimaryAddress({ addressId: primaryChoice, customerId: customer.globalCustomerId })
    if (savedAddress && isMigratedUserWithNoPhoneNumber && !(await addPhoneNumber(savedAddress))) {
      toast.show({ message: t('Common.errors.generic'), variant: 'error' })
      return 'faulty'
    }
    const entered = usesSaved ? undefined : await checkedValues(choice.form)
    if (!savedAddress && !entered) return 'faulty'
    const posted = await (entered ? postNewAddress(entered) : savedAddress && postSavedAddress(savedAddress))
    if (!posted || posted.error) return explainRefusal(posted?.error)
    const { address } = posted
    return () => {
      dispatch(setDeliveryAddress(address))
      dispatch(setSelectedDeliveryAddressId(address.id ?? ''))
      dispatch(completeHomeDelivery())
      // It is saved by now, and needn't be again after a step back.
      choice.form.setValue('checkbox', choice.isReusedByPlan)
    }
  }

  return {
    t,
    ...promise,
    ...sending,
    start,
    customerData: customer,
    control: personalDetails.control,
    isSignedIn,
    isMigratedUserWithNoPhoneNumber,
    isFormExpanded: postcode !== undefined,
    isComplete: savedAddress !== undefined || isValid,
    handleSavedAddressSelection: ({ id }: CustomerAddress) => choice.setAddressId(id),
    handleSaveAsPrimaryPress: (id: string) => setPrimaryChoice(id === primaryChoice ? '' : id),
    handleFormSubmission: () => void sendDelivery(send),
  }
}
