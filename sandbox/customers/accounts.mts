import type {
  Customer,
  CustomerAddress,
  CustomerPet,
  MarketingConsent,
  PaymentCard,
} from '../../src/api/contract/customers.ts'
import type { WithLists } from '../../src/api/contract/with-lists.ts'
import { centreId } from '../catalogue/stores.mts'
import { charities } from './charities.mts'
import { petPhoto } from './pet-photos.mts'
import { breedId, petTypeId } from './pet-types.mts'

/** A customer with what only the server knows of them. */
export interface Account {
  customer: WithLists<Customer> & { marketingConsent: MarketingConsent }
  /** Absent for a guest, who can't sign in. */
  password?: string
  /** The line beneath the name on the sign-in page. */
  about?: string
  /** Signs in at the Varnel policies only. */
  isVarnel?: boolean
  cards: PaymentCard[]
  pets: CustomerPet[]
  petImages: Record<string, { content: string; name: string }>
  latestBasketId?: string
  lastLoggedIn?: string
}

export const demoPassword = 'Biscuit1!'

const yearsAgo = (years: number, months = 0) => {
  const date = new Date()
  date.setUTCFullYear(date.getUTCFullYear() - years, date.getUTCMonth() - months, 12)
  return `${date.toISOString().slice(0, 10)}T00:00:00.000Z`
}

/** "MM/YY", so many years from now. */
export const expiry = (years: number) =>
  `09/${String((new Date().getUTCFullYear() + years) % 100).padStart(2, '0')}`

/** An account with nothing in it, which the people below fill. */
export function emptyAccount(id: string, emailAddress: string): Account {
  return {
    customer: {
      globalCustomerId: id,
      email: { emailAddress },
      phones: [],
      deliveryAddresses: [],
      billingAddresses: [],
      marketingConsent: {},
      registeredServices: { isVip: false },
      pets: [],
    },
    cards: [],
    pets: [],
    petImages: {},
  }
}

interface Person {
  id: string
  firstName: string
  lastName: string
  about: string
  mobile: string
  customer?: Partial<Customer>
  account?: Partial<Account>
}

function person({ id, firstName, lastName, about, mobile, customer, account }: Person): Account {
  const empty = emptyAccount(id, `${firstName}.${lastName}@example.com`.toLowerCase())
  const phones = [{ number: mobile, isPrimary: true }]
  return {
    ...empty,
    about,
    password: demoPassword,
    ...account,
    customer: { ...empty.customer, firstName, lastName, phones, ...customer },
  }
}

const hannahsHome: CustomerAddress = {
  id: 'address-hannah-home',
  firstName: 'Hannah',
  lastName: 'Whitcombe',
  phoneNumber: '07700900142',
  line1: '18 Larkspur Road',
  line2: 'Heaton Moor',
  city: 'Stockport',
  postcode: 'SK4 4HY',
  isPrimary: true,
  inUse: true,
}

const hannah = () =>
  person({
    id: '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01',
    firstName: 'Hannah',
    lastName: 'Whitcombe',
    about: 'Club member with two dogs and a cat',
    mobile: '07700900142',
    customer: {
      deliveryAddresses: [
        hannahsHome,
        {
          ...hannahsHome,
          id: 'address-hannah-work',
          line1: 'Unit 6, Canal Works',
          line2: 'Ducie Street',
          city: 'Manchester',
          postcode: 'M1 2JW',
          isPrimary: false,
          inUse: false,
        },
      ],
      billingAddresses: [{ ...hannahsHome, id: 'address-hannah-billing', inUse: false }],
      preferredPetCareCentreId: centreId('Stockport'),
      charityId: charities[0]?.id,
      vipNumber: '6300820415570286',
      marketingConsent: { email: 'Given', sms: 'Refused', phone: 'Refused', mail: 'Given', digital: 'Given' },
      registeredServices: { isVip: true },
    },
    account: {
      cards: [
        {
          cardId: 'card-hannah-visa',
          cardType: 'VisaDebit',
          endOfCardNumber: '1111',
          expiryDate: expiry(2),
          isExpired: false,
          isPrimary: true,
          nameOnCard: 'Mrs H Whitcombe',
          billingAddressId: 'address-hannah-billing',
        },
        {
          cardId: 'card-hannah-amex',
          cardType: 'AmericanExpress',
          endOfCardNumber: '0005',
          expiryDate: expiry(1),
          isExpired: false,
          isPrimary: false,
          nameOnCard: 'Hannah Whitcombe',
          billingAddressId: 'address-hannah-billing',
        },
        {
          cardId: 'card-hannah-old',
          cardType: 'MasterCard',
          endOfCardNumber: '4444',
          expiryDate: expiry(-1),
          isExpired: true,
          isPrimary: false,
          nameOnCard: 'Hannah Whitcombe',
          billingAddressId: 'address-hannah-billing',
        },
      ],
      petImages: {
        'pet-biscuit': petPhoto('biscuit', '#BFE3F2', ['terrier', 0.5, 0.8]),
        'pet-olive': petPhoto('olive', '#FFD9BF', ['cat', 0.5, 0.8, 1]),
      },
      pets: [
        {
          globalPetId: 'pet-biscuit',
          name: 'Biscuit',
          typeId: petTypeId('Dog'),
          breedId: breedId('Dog', 'Border Terrier'),
          dateOfBirth: yearsAgo(4, 2),
          displayAge: '',
          microchip: '985141000123456',
          rescuedOrRehomed: true,
          weight: { grams: 6800 },
        },
        {
          globalPetId: 'pet-moss',
          name: 'Moss',
          typeId: petTypeId('Dog'),
          breedId: breedId('Dog', 'Labrador Retriever'),
          dateOfBirth: yearsAgo(0, 7),
          displayAge: '',
          rescuedOrRehomed: false,
          weight: { grams: 19_500 },
        },
        {
          globalPetId: 'pet-olive',
          name: 'Olive',
          typeId: petTypeId('Cat'),
          breedId: breedId('Cat', 'British Shorthair'),
          dateOfBirth: yearsAgo(9, 5),
          displayAge: '',
          microchip: '985141000654321',
          rescuedOrRehomed: false,
          weight: { grams: 4700 },
        },
      ],
    },
  })

const daniel = () =>
  person({
    id: '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a02',
    firstName: 'Daniel',
    lastName: 'Okafor',
    about: 'Shops online, not in the club',
    mobile: '07700900318',
    customer: {
      deliveryAddresses: [
        {
          id: 'address-daniel-home',
          firstName: 'Daniel',
          lastName: 'Okafor',
          phoneNumber: '07700900318',
          line1: 'Flat 3, 27 Ashgrove Terrace',
          line2: '',
          city: 'Bristol',
          postcode: 'BS6 6TR',
          isPrimary: true,
          inUse: false,
        },
      ],
      marketingConsent: {
        email: 'Refused',
        sms: 'Refused',
        phone: 'Refused',
        mail: 'Refused',
        digital: 'Refused',
      },
    },
    account: {
      pets: [
        {
          globalPetId: 'pet-pickle',
          name: 'Pickle',
          typeId: petTypeId('Small Animal'),
          breedId: breedId('Small Animal', 'Guinea Pig'),
          dateOfBirth: yearsAgo(2),
          displayAge: '',
          rescuedOrRehomed: false,
        },
      ],
    },
  })

const priya = () =>
  person({
    id: '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a03',
    firstName: 'Priya',
    lastName: 'Nair',
    about: 'Joined today: nothing saved yet',
    mobile: '07700900467',
    customer: { vipNumber: '6300820415570310', registeredServices: { isVip: true } },
  })

const gareth = () =>
  person({
    id: '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a04',
    firstName: 'Gareth',
    lastName: 'Pryce',
    about: 'Came from the former app',
    mobile: '07700900581',
    customer: {
      vipNumber: '6300820415570427',
      registeredServices: { isVip: true },
      charityId: charities[2]?.id,
      deliveryAddresses: [
        {
          id: 'address-gareth-home',
          firstName: 'Gareth',
          lastName: 'Pryce',
          phoneNumber: '07700900581',
          line1: '4 Heol y Bryn',
          line2: 'Rhiwbina',
          city: 'Cardiff',
          postcode: 'CF14 6HX',
          isPrimary: true,
          inUse: false,
        },
      ],
    },
    account: {
      isVarnel: true,
      pets: [
        {
          globalPetId: 'pet-seren',
          name: 'Seren',
          typeId: petTypeId('Dog'),
          breedId: breedId('Dog', 'Welsh Springer Spaniel'),
          dateOfBirth: yearsAgo(6, 1),
          displayAge: '',
          rescuedOrRehomed: false,
          weight: { grams: 18_200 },
        },
      ],
    },
  })

/** By customer id. */
export const seedAccounts = (): Record<string, Account> =>
  Object.fromEntries(
    [hannah(), daniel(), priya(), gareth()].map((account) => [account.customer.globalCustomerId, account]),
  )
