import { useAppSelector } from '@/store/hooks'

/** Whom the shopper named before, for the forms that ask for it. */
export const useGivenContact = () => {
  const contact = useAppSelector((state) => state.checkout.contactDetails)
  return (
    contact && {
      firstName: contact.firstName,
      lastName: contact.lastName,
      mobileNumber: contact.phoneNumber,
    }
  )
}
