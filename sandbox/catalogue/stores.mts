/*
 * Turns a compact table of places into full centre records and answers two questions about them:
 * which centre has this id, and which centres lie near a point. asCentre expands each row once,
 * when the module loads, deriving ids, phone numbers and licence numbers from the name so that
 * they need not be stored. centresNear then keeps the wanted kinds, measures the distance, drops
 * what lies beyond the radius, sorts by the unrounded miles and only then shapes the results.
 * Lookup and search share the same records, so callers should treat them as read-only.
 */
import type {
  OpeningTime,
  PetCareCentreDetails,
  PetCareCentreSearchResult,
} from '../../src/api/contract/pet-care-centres.ts'
import { slugOf } from './categories.mts'
import { milesBetween, type Position } from './places.mts'
import { numberFor } from './products.mts'

/** Parts of a centre: R a store, V a vet practice, G a grooming salon; 24: its vets never close. */
type Row = [
  name: string,
  line1: string,
  city: string,
  postcode: string,
  latitude: number,
  longitude: number,
  parts: string,
]

/**
 * Each name must be unique, because the id, the slug and the numbers all derive from it; renaming
 * a centre therefore gives it a new id and breaks stored references. The name also carries
 * meaning: a leading London means no parking. Longitudes west of Greenwich are negative. The order
 * of the rows matters little to a search by distance, where it only settles ties.
 */
const rows: Row[] = [
  ['Aberdeen', 'Unit 4, Berryden Retail Park', 'Aberdeen', 'AB25 3SG', 57.159, -2.113, 'RVG'],
  ['Ayr', 'Heathfield Retail Park', 'Ayr', 'KA8 9BF', 55.478, -4.602, 'RG'],
  ['Bangor', 'Caernarfon Road Retail Park', 'Bangor', 'LL57 4SU', 53.214, -4.145, 'R'],
  ['Bath', 'Weston Lock Retail Park', 'Bath', 'BA2 1EP', 51.38, -2.389, 'RV'],
  ['Belfast Boucher Road', '24 Boucher Crescent', 'Belfast', 'BT12 6HU', 54.579, -5.964, 'RVG'],
  ['Birmingham Selly Oak', 'Battery Retail Park', 'Birmingham', 'B29 6SJ', 52.445, -1.94, 'RVG24'],
  ['Birmingham Star City', 'Watson Road', 'Birmingham', 'B7 5SA', 52.502, -1.858, 'RG'],
  ['Bournemouth', 'Castlepoint, Castle Lane West', 'Bournemouth', 'BH8 9UW', 50.752, -1.842, 'RV'],
  ['Bradford', 'Forster Square Retail Park', 'Bradford', 'BD1 4AG', 53.799, -1.756, 'RVG'],
  ['Brighton', 'Pavilion Retail Park, Lewes Road', 'Brighton', 'BN2 3QA', 50.841, -0.119, 'RVG'],
  ['Bristol Cribbs Causeway', 'Centaurus Road', 'Bristol', 'BS34 5TU', 51.525, -2.592, 'RVG24'],
  ['Bristol Eastgate', 'Eastgate Retail Centre', 'Bristol', 'BS5 6XX', 51.474, -2.561, 'RV'],
  ['Bury St Edmunds', 'St Edmundsbury Retail Park', 'Bury St Edmunds', 'IP32 7EY', 52.247, 0.749, 'R'],
  ['Cambridge', 'Newmarket Road Retail Park', 'Cambridge', 'CB5 8WR', 52.211, 0.16, 'RVG'],
  ['Canterbury', 'Wincheap Retail Park', 'Canterbury', 'CT1 3TQ', 51.272, 1.066, 'RV'],
  ['Cardiff Culverhouse Cross', 'Wenvoe Retail Park', 'Cardiff', 'CF5 6XW', 51.464, -3.27, 'RVG'],
  ['Cardiff Newport Road', '501 Newport Road', 'Cardiff', 'CF23 9AE', 51.497, -3.146, 'RVG24'],
  ['Carlisle', 'Kingstown Retail Park', 'Carlisle', 'CA3 0JR', 54.92, -2.947, 'RG'],
  ['Chelmsford', 'Army and Navy Retail Park', 'Chelmsford', 'CM2 7PY', 51.725, 0.485, 'RV'],
  ['Chester', 'Greyhound Retail Park', 'Chester', 'CH1 4QG', 53.199, -2.912, 'RVG'],
  ['Coventry', 'Central Six Retail Park', 'Coventry', 'CV3 6TA', 52.4, -1.519, 'RVG'],
  ['Croydon', 'Purley Way Centre', 'Croydon', 'CR0 4RQ', 51.373, -0.117, 'RVG24'],
  ['Derby', 'Kingsway Retail Park', 'Derby', 'DE22 3FA', 52.92, -1.51, 'RG'],
  ['Dundee', 'Kingsway West Retail Park', 'Dundee', 'DD3 8RX', 56.484, -3.023, 'RV'],
  ['Edinburgh Fort Kinnaird', 'Fort Kinnaird, Newcraighall', 'Edinburgh', 'EH15 3RD', 55.934, -3.105, 'RVG'],
  ['Edinburgh Straiton', 'Straiton Retail Park', 'Edinburgh', 'EH20 9PW', 55.877, -3.165, 'RVG24'],
  ['Exeter', 'Rydon Lane Retail Park', 'Exeter', 'EX2 7HX', 50.702, -3.486, 'RVG'],
  ['Glasgow Braehead', 'Braehead Retail Park', 'Glasgow', 'G51 4BP', 55.876, -4.364, 'RVG24'],
  ['Glasgow Forge', 'Forge Retail Park, Biggar Street', 'Glasgow', 'G31 4BH', 55.855, -4.204, 'RG'],
  ['Gloucester', 'St Oswald’s Retail Park', 'Gloucester', 'GL1 2SR', 51.872, -2.25, 'RV'],
  ['Guildford', 'Ladymead Retail Park', 'Guildford', 'GU1 1AJ', 51.248, -0.577, 'RVG'],
  ['Hull', 'St Andrew’s Quay', 'Hull', 'HU3 4SA', 53.733, -0.374, 'RVG'],
  ['Inverness', 'Inshes Retail Park', 'Inverness', 'IV2 3TW', 57.47, -4.19, 'RVG'],
  ['Ipswich', 'Copdock Mill Interchange', 'Ipswich', 'IP8 3TT', 52.036, 1.113, 'RV'],
  ['Leeds Birstall', 'Birstall Shopping Park', 'Leeds', 'WF17 9DT', 53.746, -1.653, 'RVG24'],
  ['Leeds Crown Point', 'Crown Point Retail Park', 'Leeds', 'LS10 1ET', 53.789, -1.54, 'RG'],
  ['Leicester', 'Fosse Park', 'Leicester', 'LE19 1HX', 52.6, -1.183, 'RVG'],
  ['Lincoln', 'Tritton Road', 'Lincoln', 'LN6 7QY', 53.219, -0.556, 'RV'],
  ['Liverpool Aintree', 'Racecourse Retail Park', 'Liverpool', 'L9 5AN', 53.479, -2.951, 'RVG'],
  ['Liverpool Speke', 'New Mersey Retail Park', 'Liverpool', 'L24 8QB', 53.35, -2.88, 'RVG24'],
  ['London Charlton', 'Stone Lake Retail Park', 'London', 'SE7 7EA', 51.488, 0.03, 'RVG'],
  ['London Friern Barnet', 'Friern Bridge Retail Park', 'London', 'N11 3PW', 51.613, -0.141, 'RVG'],
  ['London Leyton', 'Leyton Mills Retail Park', 'London', 'E10 5NH', 51.56, -0.012, 'RG'],
  ['London Wandsworth', 'Swandon Way', 'London', 'SW18 1EW', 51.461, -0.189, 'RVG24'],
  ['Maidstone', 'London Road Retail Park', 'Maidstone', 'ME16 8RZ', 51.279, 0.503, 'RV'],
  ['Manchester Fort', 'Cheetham Hill Road', 'Manchester', 'M8 8EP', 53.499, -2.24, 'RVG'],
  ['Manchester Old Trafford', 'White City Retail Park', 'Manchester', 'M16 0RP', 53.464, -2.275, 'RG'],
  ['Milton Keynes', 'Winterhill Retail Park', 'Milton Keynes', 'MK6 1AX', 52.034, -0.768, 'RVG24'],
  ['Newcastle Kingston Park', 'Kingston Park Centre', 'Newcastle', 'NE3 2FP', 55.013, -1.675, 'RVG'],
  ['Newport Isle of Wight', 'Carisbrooke Road', 'Newport', 'PO30 1BY', 50.698, -1.301, 'R'],
  ['Norwich', 'Riverside Retail Park', 'Norwich', 'NR1 1WR', 52.622, 1.307, 'RVG'],
  ['Nottingham', 'Castle Marina Retail Park', 'Nottingham', 'NG7 1GX', 52.945, -1.166, 'RVG'],
  ['Oxford', 'Botley Road Retail Park', 'Oxford', 'OX2 0HA', 51.752, -1.289, 'RVG'],
  ['Plymouth', 'Marsh Mills Retail Park', 'Plymouth', 'PL6 8LX', 50.388, -4.086, 'RVG'],
  ['Portsmouth', 'Ocean Retail Park', 'Portsmouth', 'PO3 5NH', 50.824, -1.056, 'RG'],
  ['Reading', 'Forbury Retail Park', 'Reading', 'RG1 3JD', 51.457, -0.958, 'RVG'],
  ['Sheffield', 'Meadowhall Retail Park', 'Sheffield', 'S9 2YZ', 53.407, -1.42, 'RVG'],
  ['Southampton', 'Hedge End Retail Park', 'Southampton', 'SO30 4RT', 50.921, -1.31, 'RV'],
  ['Stockport', 'Peel Centre, Great Portwood Street', 'Stockport', 'SK1 2HH', 53.413, -2.152, 'RVG24'],
  ['Swansea', 'Parc Fforestfach', 'Swansea', 'SA5 4BA', 51.643, -3.988, 'RVG'],
  ['Truro', 'Treliske Retail Park', 'Truro', 'TR1 3LN', 50.266, -5.09, 'RV'],
  ['York', 'Clifton Moor Centre', 'York', 'YO30 4XZ', 53.987, -1.106, 'RVG'],
  ['Didsbury Vets', '712 Wilmslow Road', 'Manchester', 'M20 2DW', 53.418, -2.231, 'V'],
  ['Clifton Grooming', '8 Whiteladies Road', 'Bristol', 'BS8 1PD', 51.458, -2.609, 'G'],
]

/**
 * Opening times come out in this order, Monday first, and the spelling of Sunday must match the
 * test in hours.
 */
const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/**
 * Monday to Saturday share one pair of times. Leaving out the second argument means closed on
 * Sunday.
 */
const hours = (week: [string, string], sunday?: [string, string]): OpeningTime[] =>
  days.map((day) => {
    const open = day === 'Sunday' ? sunday : week
    // A closed day still carries 00:00 for both times, so readers must look at isClosed before
    // they show the hours.
    return { day, opensAt: open?.[0] ?? '00:00', closesAt: open?.[1] ?? '00:00', isClosed: !open }
  })

/** Scotland's shops keep longer Sundays. */
const storeHours = (postcode: string) =>
  hours(
    ['09:00', '20:00'],
    /^(AB|DD|DG|EH|FK|G|IV|KA|KY|ML|PA|PH)\d/.test(postcode) ? ['09:00', '18:00'] : ['10:30', '16:30'],
  )
/**
 * Ordinary practices pass no Sunday times and so are closed that day. The others run from 00:00 to
 * 23:59 on all seven days, as the format has no way here to say open throughout.
 */
const vetHours = (isNeverClosed: boolean) =>
  isNeverClosed ? hours(['00:00', '23:59'], ['00:00', '23:59']) : hours(['08:30', '19:00'])
/**
 * Built once and shared by every salon, so a change made to one salon's times would show up in all
 * of them.
 */
const salonHours = hours(['09:00', '18:00'], ['10:30', '16:30'])

/** An id in the form of a GUID that only depends on the name. */
export const centreId = (name: string): string => {
  // Four numbers of eight hex digits each make 32 digits. The part number in the seed makes the
  // four differ, and the padding matters: a short piece would leave too few digits for the pattern
  // below, and the text would come back without its hyphens.
  const hex = Array.from({ length: 4 }, (_, part) =>
    numberFor(`${slugOf(name)} ${part}`, 0xff_ff_ff_ff)
      .toString(16)
      .padStart(8, '0'),
  ).join('')
  // Two digits are dropped to make room for the fixed 4 and a, which mark a version 4 GUID and its
  // variant. For example, 0123456789abcdef0123456789abcdef becomes
  // 01234567-89ab-4def-a123-456789abcdef.
  return hex.replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*$/, '$1-$2-4$3-a$4-$5')
}

/** Numbers that Ofcom keeps for stories. */
const phone = (name: string) => `01632 960${String(numberFor(name, 1000)).padStart(3, '0')}`

/**
 * Expands one row into the record that the contract asks for. The postcode sets the Sunday hours
 * of a store: G51 4BP gets 09:00 to 18:00, while GL1 2SR gets 10:30 to 16:30, because the pattern
 * wants a digit straight after the area letters.
 */
const asCentre = ([name, line1, city, postcode, latitude, longitude, parts]: Row): PetCareCentreDetails => {
  const slug = slugOf(name)
  // The 1000 keeps this at four digits. The store uses the number as it is, the vets add a 1 and
  // the salon adds a 2, so 4321 leads to 43211 and 43212.
  const number = String(1000 + numberFor(name, 8999))
  const licence = `Licence ${number}/AAL, ${city} City Council`
  // Only the vets' hours, services and flag follow from this; a store or salon at the same address
  // keeps its normal times.
  const is24Hr = parts.includes('24')
  // The kind is part of the seed, so the store, the vets and the salon each get an id of their
  // own, different from the id of the centre. The phone number is drawn from the same longer name.
  const common = (kind: string) => ({
    locationId: centreId(`${name} ${kind}`),
    contactNumber: phone(`${name} ${kind}`),
  })
  const page = (path: string) => `https://www.tovenwick.example/${path}/${slug}`
  // Spreading false adds nothing, so a part that the centre lacks has no key at all, and the has
  // flags always agree with the parts present. The licence at the top level is different: its key
  // stays, with undefined as the value when there is no store. A trailing Vets or Grooming is cut
  // from the name before the trade name goes in front, so that Didsbury Vets does not say it
  // twice.
  return {
    locationId: centreId(name),
    name,
    address: { line1, line2: '', city, postcode },
    geolocation: { latitude, longitude },
    hasRetail: parts.includes('R'),
    hasVets: parts.includes('V'),
    hasGroom: parts.includes('G'),
    hasParking: !name.startsWith('London'),
    helpAndAdvice: ['Free weighing and flea checks', 'Nutrition advice', 'Puppy and kitten starter talks'],
    animalActivitiesLicensingDetails: parts.includes('R') ? licence : undefined,
    ...(parts.includes('R') && {
      retail: {
        ...common('store'),
        locationNumber: number,
        name: `Tovenwick ${name}`,
        openingTimes: storeHours(postcode),
        services: ['Click & Collect', 'Adoption Centre', 'Fish and aquatics', 'Dog name tags while you wait'],
        eventsUrl: page('events'),
        animalActivitiesLicensingDetails: licence,
        collectByCar: numberFor(name, 3) > 0,
      },
    }),
    ...(parts.includes('V') && {
      veltano: {
        ...common('vets'),
        locationNumber: `${number}1`,
        name: `Veltano ${name.replace(/ Vets$/, '')}`,
        openingTimes: vetHours(is24Hr),
        services: [
          'Vaccinations',
          'Neutering',
          'Microchipping',
          'Dental care',
          'Nurse clinics',
          ...(is24Hr ? ['Emergencies, day and night'] : []),
        ],
        is24Hr,
        emergencyContactUrl: page('vets/emergency'),
        consultationUrl: page('vets/book'),
      },
    }),
    ...(parts.includes('G') && {
      clipwell: {
        ...common('salon'),
        locationNumber: `${number}2`,
        name: `Tovenwick Grooming ${name.replace(/ Grooming$/, '')}`,
        openingTimes: salonHours,
        services: ['Full groom', 'Bath and brush', 'Puppy’s first groom', 'Nail clip', 'Seven-point check'],
        appointmentUrl: page('grooming/book'),
      },
    }),
  }
}

/**
 * This runs while the module loads, so the constants that asCentre relies on, such as salonHours
 * and centreId, must stay above this line; moved below it, they would be read before they are set
 * and the import would throw.
 */
export const centres: PetCareCentreDetails[] = rows.map(asCentre)

/**
 * Keyed by the id of the centre as a whole. The ids of its store, vets or salon are not in here,
 * so looking one of those up gives undefined. Two rows with the same name would share an id, and
 * the later one would win.
 */
const byId = new Map(centres.map((centre) => [centre.locationId, centre]))
export const findCentre = (id: string): PetCareCentreDetails | undefined => byId.get(id)

/**
 * Leaving a flag out and setting it to false are not the same: an empty object means every centre,
 * but retail false alone matches none. Several true flags widen the search, so vets and groom
 * together find centres that have either.
 */
export type Wanted = { retail?: boolean; vets?: boolean; groom?: boolean }

/** With no kind named, every centre is meant. */
const isWanted = ({ hasRetail, hasVets, hasGroom }: PetCareCentreDetails, { retail, vets, groom }: Wanted) =>
  [retail, vets, groom].every((flag) => flag === undefined) ||
  Boolean((retail && hasRetail) || (vets && hasVets) || (groom && hasGroom))

/**
 * Flattens a centre to what a list of results needs. For a part that is absent the two flags
 * become false, while its opening times and phone number stay undefined. The distance is rounded
 * only for display, so 3.456 reads 3.46 miles.
 */
const asResult = (centre: PetCareCentreDetails, miles: number): PetCareCentreSearchResult => ({
  locationId: centre.locationId,
  name: centre.name,
  locationSlug: slugOf(centre.name),
  milesFromSearchPoint: `${miles.toFixed(2)} miles`,
  address: centre.address,
  geolocation: centre.geolocation,
  availableServices: [
    centre.hasRetail && 'Retail',
    centre.hasVets && 'Vets',
    centre.hasGroom && 'Groom',
  ].filter((service) => typeof service === 'string'),
  isVets24Hr: centre.veltano?.is24Hr ?? false,
  retailCollectByCar: centre.retail?.collectByCar ?? false,
  retailOpeningTimes: centre.retail?.openingTimes,
  vetsOpeningTimes: centre.veltano?.openingTimes,
  groomOpeningTimes: centre.clipwell?.openingTimes,
  retailContactNumber: centre.retail?.contactNumber,
})

/** The nearest first. */
export const centresNear = (from: Position, wanted: Wanted, radius: number): PetCareCentreSearchResult[] =>
  centres
    .filter((centre) => isWanted(centre, wanted))
    .map((centre) => ({ centre, miles: milesBetween(from, centre.geolocation) }))
    .filter(({ miles }) => miles <= radius)
    .toSorted((one, other) => one.miles - other.miles)
    .map(({ centre, miles }) => asResult(centre, miles))
