import { useAuth } from '@/features/customer/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { processPathToObject } from '@/features/search/parse-search-path'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'
import { useOpen } from '@/navigation/open'
import { openPage, openSheet } from '@/navigation/ways-out'
import {
  LINK_TO_BEAVER_SCOUT_WORKSHOP,
  LINK_TO_CHILD_WORKSHOP,
  LINK_TO_CLIPWELL,
  LINK_TO_CUB_SCOUT_WORKSHOP,
  LINK_TO_PUPPY_CLASSES,
} from '@/platform/config/links'

type PressOptions = { signInSuccessCallback?: () => unknown }

/** Editors name places as the retailer's web site does; this finds the app's own. */
export const useCtaDestination = () => {
  const open = useOpen()
  const navigateToSearch = useNavigateToSearch()
  const { signIn } = useAuth()
  const { data: customer } = useGetCustomerQuery()

  const comingSoon = () => open('ComingSoon')
  const showLiveChat = () => openSheet('live-chat-webview-sheet')
  const getStarted = () =>
    open('DynamicRegistrationScreen', {
      preselectedRadioButton: 'Join',
      flowName: 'EnhancedEcommRegistrationFlow',
      onSignInSuccessRoute: { name: 'MyPetsLanding' },
    })
  const chooseCharity = () => open('EditMyVipCharityScreen')

  const places = new Map<string, (options?: PressOptions) => void>([
    ['account', () => open('AccountSelectorScreen')],
    ['add-a-pet-profile', () => open('AddPetProfileScreen')],
    ['/beaver-scout-workshop', () => openPage(LINK_TO_BEAVER_SCOUT_WORKSHOP)],
    ['/cub-scout-workshop', () => openPage(LINK_TO_CUB_SCOUT_WORKSHOP)],
    ['charity-page', comingSoon],
    ['cta-great-deals', comingSoon],
    ['cta-read-more', comingSoon],
    ['cta-testing', comingSoon],
    ['/cta-testing', comingSoon],
    ['pet-insurance-show-me', comingSoon],
    ['chat-now', showLiveChat],
    ['navigation/live-chat', showLiveChat],
    ['/find-us', () => open('StoreFinder', {})],
    ['get-started', getStarted],
    ['/get-started', getStarted],
    ['/clipwell', () => openPage(LINK_TO_CLIPWELL)],
    ['/grooming-landing', () => open('Main')],
    ['/health-plan', () => open('HealthPlanScreen')],
    ['learn-more-tidewell-subscriptions', () => open('Tidewell')],
    [
      'more-info-local-petcare-centre',
      () => {
        const locationId = customer?.preferredPetCareCentreId
        if (locationId) open('PetCareCentre', { locationId })
      },
    ],
    ['more-info-tovenwick-club-page', () => (customer?.charityId ? comingSoon() : chooseCharity())],
    ['myaccount/settings/preferred-pet-care-centre/edit', chooseCharity],
    ['/my-pet-pals', () => openPage(LINK_TO_CHILD_WORKSHOP)],
    ['/puppy-play-time', () => openPage(LINK_TO_PUPPY_CLASSES)],
    ['sign-in', (options) => void signIn(options?.signInSuccessCallback)],
    ['/support', () => open('Support')],
  ])

  /** A place that nobody knows is no error: nothing happens. */
  const handleButtonPress = (destination?: string, options?: PressOptions) => {
    if (!destination) return
    if (destination.startsWith('https://')) openPage(destination)
    else if (destination.includes('product/listing')) open('SearchResults', { initialFacets: destination })
    else if (destination.includes('search?'))
      navigateToSearch(processPathToObject(destination).searchTerm, destination)
    else if (destination.includes('product/')) {
      const [path = ''] = destination.split('?')
      open('ProductDetails', { baseProductId: path.slice(path.lastIndexOf('/') + 1) })
    } else places.get(destination)?.(options)
  }

  return { handleButtonPress, customerDataLoaded: Boolean(customer) }
}
