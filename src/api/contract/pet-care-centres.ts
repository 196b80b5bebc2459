/** What the pet-care-centre endpoints answer. */

export type OpeningTime = {
  /** "Monday" to "Sunday". */
  day: string
  /** 24-hour times such as "09:00". */
  opensAt: string
  closesAt: string
  isClosed: boolean
}

export type CentreAddress = { line1: string; line2?: string; city: string; postcode: string }

export type Geolocation = { latitude: number; longitude: number }

type CentrePart = {
  locationId: string
  locationNumber: string
  name: string
  contactNumber?: string
  openingTimes?: OpeningTime[]
  services?: string[]
}

export type RetailPartDetails = CentrePart & {
  eventsUrl?: string
  animalActivitiesLicensingDetails?: string
  collectByCar?: boolean
}

export type VetPartDetails = CentrePart & {
  is24Hr?: boolean
  emergencyContactUrl?: string
  consultationUrl?: string
}

export type SalonPartDetails = CentrePart & { appointmentUrl?: string }

export type PetCareCentreDetails = {
  locationId: string
  name: string
  address: CentreAddress
  geolocation: Geolocation
  hasRetail: boolean
  hasVets: boolean
  hasGroom: boolean
  hasParking: boolean
  helpAndAdvice?: string[]
  animalActivitiesLicensingDetails?: string
  retail?: RetailPartDetails
  veltano?: VetPartDetails
  clipwell?: SalonPartDetails
}

export type PetCareCentreSearchResult = {
  locationId: string
  name: string
  locationSlug: string
  /** A number followed by " miles". */
  milesFromSearchPoint: string
  address: CentreAddress
  geolocation: Geolocation
  /** "Retail", "Vets", "Groom". */
  availableServices?: string[]
  isVets24Hr: boolean
  retailCollectByCar: boolean
  retailOpeningTimes?: OpeningTime[]
  vetsOpeningTimes?: OpeningTime[]
  groomOpeningTimes?: OpeningTime[]
  retailContactNumber?: string
}

export type PetCareCentreSearchResponse = { petCareCentres?: PetCareCentreSearchResult[] }
