/*
 * Builds the wording, pictures and buttons of the banners for members, their pets and their
 * charity. Code that wants a document looks up its name in memberCopy and calls the function found
 * there with a Reader, which brings a picture function and the request. Most of the functions need
 * the pictures alone; welcome and charity also look up the customer behind the request, so their
 * result depends on who asks. The small helpers at the top give buttons and documents their common
 * shape.
 */
import type {
  CharityCopy,
  Copy,
  CopyCallToAction,
  CopyDocument,
  CopyModal,
  PetTypeItem,
} from '../../src/api/contract/content.ts'
import { charities } from '../customers/charities.mts'
import { findCustomer } from '../customers/customers.mts'
import { petTypes } from '../customers/pet-types.mts'
import type { Documents, Reader } from './document.mts'

/**
 * The destination is a name such as "sign-in" or "get-started", not a web address, and is passed
 * on as it stands.
 */
const primary = (title: string, destination: string): CopyCallToAction => ({
  title,
  type: 'Primary',
  destination,
})
/**
 * Stands second wherever it is used here, after a primary button in the same list.
 */
const secondary = (title: string, destination: string): CopyCallToAction => ({
  title,
  type: 'Secondary',
  destination,
})

/**
 * Fits documents whose items are of type Copy. The charity banner and the pet types have items of
 * another type and so write the wrapper out themselves.
 */
const copy = (items: Copy): CopyDocument => ({ items })

/**
 * The name "family" is the same word as the {family} marker in the first text of stayInTouch, and
 * the two have to stay equal. This one object goes into the result of each call, so a change made
 * to a result would show up in later ones.
 */
const sharedData: CopyModal = {
  name: 'family',
  title: 'Tovenwick family',
  copy: {
    heading: 'The Tovenwick family',
    bodyText:
      'Our stores and web shop, our vet practices, our grooming salons and the Tovenwick Club. They share what you tell one of them, so that you don’t have to tell it four times.',
  },
}

/** Everybody sees the same words, but for their name and their charity. */
function welcome({ picture, request }: Reader): CopyDocument {
  // Undefined when the request belongs to no customer. The heading is then "Welcome" without a
  // name; otherwise it is "Hello" and the name travels in a field of its own. An empty first name
  // also counts as none for the heading.
  const firstName = findCustomer(request)?.firstName
  return copy({
    heading: firstName ? 'Hello' : 'Welcome',
    headingNameSegment: firstName,
    subText: 'Everything your pets need, in one place',
    bodyText: 'Keep their profiles up to date and we’ll remind you of jabs, flea treatment and birthdays.',
    image: picture('content/welcome-pets', 'A friendly brown and white dog'),
    callToAction: primary('Add a pet', 'add-a-pet-profile'),
  })
}

/**
 * The total of 8,412,650 has to agree with the help centre, which says "more than £8 million" in
 * fixed words. Like welcome, this gives one callToAction, where the other banners give a list
 * called callToActions.
 */
function charity({ picture, request }: Reader): CopyDocument<CharityCopy> {
  // With no customer, or with a charityId that is not in the list, nothing matches and chosen is
  // undefined. preferredCharity is then null and the button says "Choose a charity"; with a match
  // it says "Find out more". Both buttons have the same destination. The customer is looked up
  // anew for each charity that the search tries.
  const chosen = charities.find(({ id }) => id === findCustomer(request)?.charityId)
  return {
    items: {
      heading: 'Every shop helps a pet in need',
      bodyText: 'Each time you scan your club card we give lifelines to the charity of your choice.',
      totalRaised: 8_412_650,
      preferredCharity: chosen ? { label: 'You support', charityName: chosen.name } : null,
      image: picture('content/charity', 'A terrier beside a red heart'),
      callToAction: primary(chosen ? 'Find out more' : 'Choose a charity', 'more-info-tovenwick-club-page'),
    },
  }
}

/**
 * A tree of parts in reading order: the invitation with its {family} modal, a line about the
 * boxes, three reasons with a picture each, and last a part without text that just carries the
 * "readMore" modal. It is a constant, so it must stand above memberCopy, which reads it while the
 * module loads; welcome and charity are function declarations and could stand anywhere.
 */
const stayInTouch = ({ picture }: Reader): CopyDocument =>
  copy({
    children: [
      {
        heading: 'Stay in touch',
        bodyText: 'The {family} would love to send you offers and advice that suit your pets.',
        modals: [sharedData],
        inlineImages: [],
      },
      { bodyText: 'Tick a box if you would rather not hear from us that way.' },
      {
        children: [
          {
            bodyText: 'Vouchers for the food and treats they already love',
            image: picture('label', 'A price tag'),
            inlineImages: [],
          },
          {
            bodyText: 'Reminders and advice for every age, from puppy class to golden years',
            image: picture('pets-illustration-vip-club', 'A dog, a cat and a rabbit'),
            inlineImages: [],
          },
          {
            bodyText: 'A present on their birthday',
            image: picture('gifthand', 'A present with a green ribbon'),
            inlineImages: [],
          },
        ],
      },
      {
        modals: [
          {
            name: 'readMore',
            title: 'Read more about how we use your details',
            copy: {
              heading: 'How we use your details',
              children: [
                {
                  bodyText:
                    'We use what you buy and the profiles of your pets to choose the offers and advice that we send. We never sell your details.',
                },
                {
                  bodyText:
                    'You can change your mind at any time under “Contact preferences” in your account, or with the link at the foot of each e-mail.',
                },
              ],
            },
          },
        ],
      },
    ],
  })

/**
 * The keys are the names by which documents are asked for, so renaming one breaks whoever asks.
 * The values are functions: nothing is built until a call, and each call builds its document
 * afresh.
 */
export const memberCopy: Documents = {
  // This picture name has its own ".svg" ending, while the other names written out in this file
  // have none. The scene behind it is keyed "tovenwick-club-card" in pictures.mts.
  TapToScanCopy: ({ picture }) =>
    copy({
      heading: 'Tap to scan',
      bodyText: 'Scan your card in store to earn rewards',
      image: {
        ...picture('tovenwick-club-card.svg', 'Tovenwick club card'),
      },
    }),
  // The alt text describes the scene "join-the-club" in pictures.mts, a cat, a dog and a rabbit,
  // so redrawing that scene means rewording it here.
  JoinTovenwickClubHomepageCopy: ({ picture }) =>
    copy({
      heading: 'Join Tovenwick Club',
      subHeading: 'It’s free, and so are the treats',
      bodyText:
        'Vouchers picked for your pets, a birthday present and a lifeline for charity each time you shop.',
      image: picture('join-the-club', 'A cat, a dog and a rabbit, all looking pleased'),
      callToActions: [primary('Join today', 'get-started'), secondary('Sign in', 'sign-in')],
    }),
  // The picture consists of lettering, hence an alt text that repeats its words.
  JoinTovenwickClubHomepageGuestCopy: ({ picture }) =>
    copy({
      heading: 'Offers worth wagging for',
      bodyText: 'Members get these, and more that are just for their pets.',
      image: picture('guest-offers', 'Tovenwick Club'),
      callToActions: [
        primary('Join the club', 'get-started'),
        secondary('See all offers', 'cta-great-deals'),
      ],
    }),
  // The outer text introduces the form for new members; the child is a tile for people who already
  // have an account. Its text contains a <b> tag, so it has to be shown as markup and not as plain
  // text.
  AccountRegistrationCopy: ({ picture }) =>
    copy({
      heading: 'About you',
      bodyText: 'A few details, and you’re part of the family.',
      children: [
        {
          heading: 'Welcome back',
          bodyText: 'Sign in and we’ll link your <b>Tovenwick Club</b> card to your account.',
          image: picture('content/sign-in-tile', 'A hamster waving hello'),
          callToActions: [primary('Sign in', 'sign-in')],
        },
      ],
    }),
  FamilyMarketingPreferencesCopy: stayInTouch,
  // A picture is named from below "images/", so that prefix comes off first: "images/dog.png" is
  // asked for as "dog.png". Only the url is kept, because an item has room for a title and an
  // image address but no alt text.
  PetTypeItems: ({ picture }): CopyDocument<PetTypeItem[]> => ({
    items: petTypes.map(({ name, image }) => ({
      title: name,
      image: picture(image.replace('images/', '')).url,
    })),
  }),
  // Offers both joining and signing in, with the same destinations as the club banner for the home
  // page.
  MyPetsHeaderBannerRegisterCopy: ({ picture }) =>
    copy({
      heading: 'Tell us about your pets',
      bodyText: 'Sign in or join, and get offers, advice and reminders that are made for them.',
      image: picture('content/register-pets', 'A dog and a cat side by side'),
      callToActions: [primary('Get started', 'get-started'), secondary('Sign in', 'sign-in')],
    }),
  // The text speaks of events, and so does the name of its picture.
  PetCareCentreSupportBannerCopy: ({ picture }) =>
    copy({
      heading: 'Come and say hello',
      bodyText: 'Free puppy mornings, small-pet workshops and advice: see what’s on at your pet care centre.',
      image: picture('content/events', 'A rabbit on a sunny yellow background'),
      callToActions: [primary('See your centre', 'more-info-local-petcare-centre')],
    }),
  PetsAreaWelcomeBannerCopy: welcome,
  // Has one button, but still as a list.
  PetInsuranceSupportBannerCopy: ({ picture }) =>
    copy({
      heading: 'Cover for the unexpected',
      bodyText: 'Pet insurance that pays the vet, so that you can look after the patient.',
      image: picture('content/insurance', 'A black and white dog'),
      callToActions: [primary('Show me', 'pet-insurance-show-me')],
    }),
  CharityLifelineBannerCopy: charity,
  // The saving of at least 5% is also promised in the help centre's answer about Tidewell.
  TidewellSupportBannerCopy: ({ picture }) =>
    copy({
      heading: 'Never run out again',
      bodyText: 'Save at least 5% on every delivery with Tidewell, and skip or stop whenever you like.',
      image: picture('content/repeat-delivery', 'An orange cat'),
      callToActions: [primary('Learn more', 'learn-more-tidewell-subscriptions')],
    }),
}
