/*
 * Builds the copy of the bookings menu: services with their icons and logo, and under each the
 * cards that lead on to a page. The words are fixed, and only the picture addresses depend on the
 * request, through the reader's picture function. The local helper makes the part that services
 * share, and each entry spreads it and adds its own cards.
 */
import type { BookingsNavigationCopy, CopyDocument } from '../../src/api/contract/content.ts'
import type { Documents, Reader } from './document.mts'

/**
 * Takes only picture from the reader, so an entity in the request changes nothing here.
 */
const bookings = ({ picture }: Reader): CopyDocument<BookingsNavigationCopy> => {
  // Icon and logo are separate names because they can differ: Vets uses icons/vet.svg and
  // icons/vet-selected.svg, but logos/vets.svg. The title doubles as the logo's alternative text.
  // Width and height come after the spread, so they win over any size that picture gives.
  const service = (title: string, icon: string, logo: string) => ({
    title,
    activeImage: picture(`icons/${icon}-selected.svg`),
    inactiveImage: picture(`icons/${icon}.svg`),
    logo: { ...picture(`logos/${logo}.svg`, title), width: 156, height: 60 },
  })
  // A new service needs three picture files: both icons and the logo. The content test fetches the
  // pictures named in this document and fails if one of them isn't served.
  return {
    items: {
      heading: 'What can we help with?',
      bookingsNavigationItems: [
        {
          ...service('Grooming', 'grooming', 'grooming'),
          bookingsNavigationCards: [
            {
              tag: 'Grooming',
              heading: 'A full groom, nose to tail',
              description: 'Wash, cut, dry and a health check in seven points, by people who speak dog.',
              callToAction: { title: 'See our salons', destination: '/grooming-landing' },
            },
          ],
        },
        {
          ...service('Vets', 'vet', 'vets'),
          bookingsNavigationCards: [
            {
              tag: 'Vets',
              heading: 'Find your nearest practice',
              description: 'Check-ups, vaccinations and a friendly face, often right inside our stores.',
              callToAction: { title: 'Find a vet', destination: '/find-us' },
            },
            {
              tag: 'Health plan',
              heading: 'Flea and worm care, sorted',
              description: 'The right treatment for their weight, through your letterbox every month.',
              callToAction: { title: 'See the plan', destination: '/health-plan' },
            },
          ],
        },
        {
          ...service('Events', 'events', 'events'),
          bookingsNavigationCards: [
            {
              tag: 'Puppies',
              heading: 'Puppy play time',
              description: 'A free hour of tumbling and first manners for puppies up to six months.',
              callToAction: { title: 'Book a place', destination: '/puppy-play-time' },
            },
            {
              tag: 'Children',
              heading: 'My Pet Pals',
              description: 'Meet the small pets and learn how to care for them, for ages 5 to 11.',
              callToAction: { title: 'Book a place', destination: '/my-pet-pals' },
            },
            {
              tag: 'Scouts',
              heading: 'Workshops for Beavers and Cubs',
              description: 'Earn the animal badge with our colleagues and their four-legged helpers.',
              callToAction: { title: 'See the workshop', destination: '/cub-scout-workshop' },
            },
          ],
        },
      ],
    },
  }
}

/**
 * The key is the name under which the content test asks for this document, after static/.
 */
export const bookingsCopy: Documents = { BookingsNavigation: bookings }
