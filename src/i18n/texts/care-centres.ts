export const careCentresTexts = {
  Clipwell: {
    groomServices: {
      contact: 'Contact',
      openingTimes: 'Opening times',
      whatsAtThisVets: 'What’s at this Clipwell?',
    },
    storeServices: {
      title: 'Store Services',
    },
  },
  LocationDetails: {
    getDirections: 'Get directions',
    availableServices: {
      grooming: 'Grooming',
      header: 'Available In-store',
      parking: 'Parking available',
      vets: 'Vets',
    },
  },
  PetCareCentre: {
    AALNumber: {
      title: 'AAL Number',
    },
    GroomingServices: {
      title: 'Grooming',
    },
    VetServices: {
      title: 'Vet',
    },
    accordion: {
      activitiesAndEventsLink: 'View all upcoming events',
      activitiesAndEventsTitle: 'Activities & Events',
      closed: 'We are <Bold>closed</Bold>, open from <Bold>{{opensAt}} - {{closesAt}}</Bold>',
      contactTitle: 'Contact',
      emergencyLink: 'In case of an Emergency, please <UnderlineLink>Tap here</UnderlineLink>',
      open: 'We are open today from <Bold>{{opensAt}} - {{closesAt}}</Bold>',
      open24Hours: 'We are open <Bold>24hr</Bold>',
      openingTimesTitle: 'Opening times',
      keys: {
        tovenwick: 'Tovenwick',
        tovenwickGrooming: 'Tovenwick Grooming',
        veltano: 'Veltano',
      },
    },
    bookingsAndEnquiries: {
      button: 'Book now / Enquire',
      title: 'Bookings & Enquiries',
    },
    helpAndAdvice: {
      title: 'Help and Advice',
    },
    petCareCentreServices: {
      whatsAtThisStore: 'What’s at this Zavizar Udivur?',
    },
    storeServices: {
      title: 'Store Services',
    },
  },
  PetCareCentreGrooming: {
    title: 'Tovenwick Grooming',
  },
  PetCareCentreVets: {
    title: 'Veltano',
  },
  StoreFinder: {
    currentLocation: 'Current location',
    locationPlaceholder: 'Enter a location or postcode',
    A11y: {
      callThisStore: 'Call this store on {{phoneNumber}}',
    },
    StoreFinderCard: {
      closed: 'Closed - Opens at {{time}}',
      closingSoon: 'Closing soon - {{time}}',
      clipwellPrefix: 'Grooming',
      open: 'Open - Closes at {{time}}',
      open24Hours: 'Open 24hr',
      vetsPrefix: 'Vets',
    },
  },
  Veltano: {
    storeServices: {
      title: 'Store Services',
    },
    vetsServices: {
      contact: 'Contact',
      emergencyLink: 'In case of an Emergency, please <UnderlineLink>Tap here</UnderlineLink>',
      openingTimes: 'Opening times',
      whatsAtThisVets: 'What’s at this Vets?',
    },
  },
}
