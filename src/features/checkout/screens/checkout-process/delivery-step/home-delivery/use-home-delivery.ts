import { useEffect, useState } from 'react'
import { useWatch } from 'react-hook-form'

import type { CustomerAddress } from '@/api/contract/customers'
import { hasData } from '@/api/guards'
import { type SavedDetailsTabId, useToast } from '@/components/design-system'
import { useDeliveryDetailsForm } from '@/features/account/components/delivery-details-form/use-delivery-details-form'
import { useAuth } from '@/features/auth/use-auth'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useSavePersonalDetailsMutation } from '@/features/checkout/checkout-api'
import { selectDeliveryAddress, selectSavedDeliveryAddressId } from '@/features/checkout/checkout-slice'
import {
  useEditDeliveryAddressMutation,
  usePostPrimaryAddressMutation,
} from '@/features/customer/addresses-api'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { usePersonalDetailsForm } from '@/features/registration/components/personal-details-form/use-personal-details-form'
import { useTranslation } from '@/i18n/use-translation'
import { useAppSelector } from '@/store/hooks'
import { REGEX_UK_POSTCODE_VALIDATION } from '@/validation/patterns'

import { useGivenContact } from '../use-given-contact'
import { useDeliveryPromise } from './use-delivery-promise'
import { usePostAddress } from './use-post-address'

/** The form of a new address, filled in with the one that the checkout holds. */
const useNewAddress = (isLocked: boolean) => {
  const { id, line1, line2 = '', city, postcode } = useAppSelector(selectDeliveryAddress)
  const form = useDeliveryDetailsForm({
    ...(id ? undefined : { line1, line2, city, postcode }),
    ...useGivenContact(),
  })
  const { setValue, control } = form
  // A plan delivers there again.
  useEffect(() => {
    if (isLocked) setValue('checkbox', true, { shouldDirty: true })
  }, [isLocked, setValue])

  const [street, town, code] = useWatch({ control, name: ['line1', 'city', 'postcode'] })
  const isComplete = street && town && REGEX_UK_POSTCODE_VALIDATION.test(code)
  return { form, enteredPostcode: isComplete ? code : undefined }
}

/** Customers from before the app have a default address without a phone number. */
const lacksPhoneNumber = (addresses: CustomerAddress[]) => {
  const primary = addresses.find(({ isPrimary }) => isPrimary)
  return primary !== undefined && !primary.phoneNumber
}

export const useHomeDelivery = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const { isSignedIn } = useAuth()
  const { data: customer } = useGetCustomerQuery()
  const { data: basket } = useGetBasketQuery()
  const hasSubscriptionItem =
    basket?.items.some((line) => line.productSubscriptionResponse?.itemType === 'SubscriptionOnly') ?? false

  const [tab, setTab] = useState<SavedDetailsTabId>('saved')
  const [addressId, setAddressId] = useState(useAppSelector(selectSavedDeliveryAddressId))
  const [primaryChoice, setPrimaryChoice] = useState('')
  const [isLoading, setIsLoading] = useState(false)
  const [savePersonalDetails] = useSavePersonalDetailsMutation()
  const [postPrimaryAddress] = usePostPrimaryAddressMutation()
  const [editDeliveryAddress] = useEditDeliveryAddressMutation()
  const { postSavedAddress, postNewAddress } = usePostAddress()

  const savedAddresses = customer?.deliveryAddresses ?? []
  const usesSaved = isSignedIn && tab === 'saved'
  const savedAddress = usesSaved ? savedAddresses.find(({ id }) => id === addressId) : undefined
  const isMigratedUserWithNoPhoneNumber = usesSaved && lacksPhoneNumber(savedAddresses)

  const { form, enteredPostcode } = useNewAddress(hasSubscriptionItem)
  const personalDetails = usePersonalDetailsForm()
  const postcode = usesSaved ? savedAddress?.postcode : enteredPostcode
  const promise = useDeliveryPromise(postcode)

  /** Asks nothing of the checkout until the number is kept: the checkout copies it from the address. */
  const addPhoneNumber = async ({ id, isPrimary, inUse: _, ...address }: CustomerAddress) => {
    let isSaved = false
    await personalDetails.handleSubmit(async ({ firstName, lastName, mobileNumber: phoneNumber }) => {
      if (!hasData(await savePersonalDetails({ firstName, lastName, phoneNumber }))) return
      const updatedAddress = { ...address, isPrimary, phoneNumber: address.phoneNumber || phoneNumber }
      isSaved = hasData(await editDeliveryAddress({ addressId: id, updatedAddress }))
    })()
    if (!isSaved) toast.show({ message: t('Common.errors.generic'), variant: 'error' })
    return isSaved
  }

  const sendSavedAddress = async (address: CustomerAddress) => {
    if (isMigratedUserWithNoPhoneNumber && !(await addPhoneNumber(address))) return
    await postSavedAddress(address)
  }

  const handleFormSubmission = async () => {
    if (isLoading) return
    setIsLoading(true)
    if (primaryChoice && customer)
      await postPrimaryAddress({ addressId: primaryChoice, customerId: customer.globalCustomerId })
    if (savedAddress) await sendSavedAddress(savedAddress)
    else if (!usesSaved) await form.handleSubmit(postNewAddress)()
    setIsLoading(false)
  }

  return {
    t,
    ...promise,
    customerData: customer,
    deliveryDetailsFormMethods: form,
    control: personalDetails.control,
    isSignedIn,
    hasSubscriptionItem,
    isMigratedUserWithNoPhoneNumber,
    isFormExpanded: postcode !== undefined,
    isLoading,
    isComplete: savedAddress !== undefined || form.formState.isValid,
    handleTabPress: setTab,
    handleSavedAddressSelection: ({ id }: CustomerAddress) => setAddressId(id),
    handleSaveAsPrimaryPress: (id: string) => setPrimaryChoice(id === primaryChoice ? '' : id),
    handleFormSubmission,
  }
}
