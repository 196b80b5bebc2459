import { Platform, type TextInputProps } from 'react-native'

type Hint = Required<Pick<TextInputProps, 'autoComplete' | 'textContentType'>>
type Name = Hint['autoComplete']

const hint = (textContentType: Hint['textContentType'], browser: Name, phone: Name): Hint => ({
  textContentType,
  autoComplete: Platform.OS === 'web' ? browser : phone,
})

/** What a field asks for, in the words by which each platform offers to fill it in. */
export const autofill = {
  email: hint('emailAddress', 'email', 'email'),
  firstName: hint('givenName', 'given-name', 'name-given'),
  lastName: hint('familyName', 'family-name', 'name-family'),
  mobileNumber: hint('telephoneNumber', 'tel', 'tel-device'),
  line1: hint('streetAddressLine1', 'address-line1', 'postal-address'),
  line2: hint('streetAddressLine2', 'address-line2', 'off'),
  // Browsers know the town as the second level of an address, which React Native has no name for.
  city: hint('addressCity', 'address-level2' as Name, 'postal-address-locality'),
  postcode: hint('postalCode', 'postal-code', 'postal-code'),
  // Android knows a card's number, but not whose it is.
  nameOnCard: hint('creditCardName', 'cc-name', 'name'),
}
