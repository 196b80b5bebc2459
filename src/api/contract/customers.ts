import type { ThreeDChallenge } from './checkout'

export interface CustomerAddress {
  id: string
  firstName?: string
  lastName?: string
  phoneNumber?: string
  line1: string
  line2?: string
  city: string
  postcode: string
  isPrimary: boolean
  /** Linked to a plan: it can't be deleted. */
  inUse?: boolean
}

export type Consent = 'Given' | 'Refused'

export interface MarketingConsent {
  email?: Consent
  sms?: Consent
  phone?: Consent
  mail?: Consent
  digital?: Consent
}

export interface Customer {
  globalCustomerId: string
  firstName?: string
  lastName?: string
  email: { emailAddress: string }
  phones?: { number: string; isPrimary: boolean }[]
  deliveryAddresses?: CustomerAddress[]
  billingAddresses?: CustomerAddress[]
  preferredPetCareCentreId?: string
  charityId?: string
  vipNumber?: string
  marketingConsent?: MarketingConsent
  registeredServices: { isVip: boolean }
  pets?: { name: string }[]
}

/** A saved card as it is sent; `cardType` may be "VisaDebit". */
export interface PaymentCard {
  cardId: string
  cardType: string
  endOfCardNumber: string
  expiryDate: string
  isExpired: boolean
  isPrimary: boolean
  nameOnCard: string
  billingAddressId: string
}

export interface NewPaymentCard {
  nameOnCard: string
  cardNumber: string
  /** Month and year as four digits. */
  expiryDate: string
  billingAddressId: string
  isPrimary: boolean
  ddcSessionId?: string
  isHidden?: boolean
  subscriptionId?: string
}

/** The card's bank may want to be asked first. */
export interface StoredPaymentCard {
  cardId?: string
  paymentId?: string
  threeDChallengeResponse?: ThreeDChallenge
}

export interface CustomerPet {
  globalPetId: string
  name: string
  typeId: string
  breedId?: string | null
  /** ISO 8601 date-time. */
  dateOfBirth: string
  displayAge: string
  microchip?: string
  rescuedOrRehomed?: boolean
  weight?: { grams: number }
}

export interface NewPet {
  name: string
  typeId: string
  breedId?: string | null
  dateOfBirth: string
  neutered: string
  sex: string
  temperamentId: string
}

/** A pet that a guest describes for a health plan. */
export interface NewTemporaryPet extends NewPet {
  dateWeightMeasured: string
  /** 0 when none was given. */
  weightInGrams: number
  weightMeasuredBy: 'Customer'
}

/** A file in Base64. */
export interface EncodedImage {
  content: string
  name?: string
}

export interface PetType {
  globalPetTypeId: string
  name: string
  icon: string
  image: string
  breeds?: { id: string; name: string }[]
}

export interface Charity {
  id: string
  name: string
}

export interface CharityList {
  charities?: Charity[]
  /** Pounds raised by all members. */
  charityDonationTotal: number
}
