import type { AddressLookupResponse, LookupAddress } from '../../src/api/contract/checkout.ts'
import { findPostcode } from './places.mts'
import { numberFor } from './products.mts'

const streets =
  'Acacia Avenue|Bramble Lane|Church Street|Foxglove Close|Hawthorn Road|Kingfisher Drive|Mill Lane|Orchard Way|Station Road|Willow Grove'.split(
    '|',
  )

const written = (postcode: string) => {
  const letters = postcode.replace(/\s/g, '').toUpperCase()
  return /^[A-Z]{1,2}\d[A-Z\d]?\d[A-Z]{2}$/.test(letters) && `${letters.slice(0, -3)} ${letters.slice(-3)}`
}

const addressAt = (postcode: string, place: number): LookupAddress | undefined => {
  const town = findPostcode(postcode)?.town
  const first = 1 + numberFor(postcode, 40)
  const street = streets[numberFor(postcode, streets.length)]
  if (!town || place < 0 || place >= 8 + numberFor(postcode, 8)) return undefined
  const house = `${first + place * 2} ${street}`
  // The last door of each postcode is a house of flats.
  const lines = place === 7 ? { line1: 'Flat 2', line2: house } : { line1: house, line2: '' }
  return { ...lines, city: town, postcode }
}

/** The homes of a postcode; none when there is no such postcode. */
export const addressesOf = (typed: string): AddressLookupResponse => {
  const postcode = written(typed)
  if (!postcode) return { addresses: [] }
  const found = Array.from({ length: 16 }, (_, place) => addressAt(postcode, place))
  return {
    addresses: found.flatMap((address, place) =>
      address
        ? [
            {
              addressId: `${postcode.replace(' ', '')}-${place}`,
              displayAddress: [address.line1, address.line2, address.city, postcode]
                .filter(Boolean)
                .join(', '),
            },
          ]
        : [],
    ),
  }
}

export const findAddress = (addressId: string): LookupAddress | undefined => {
  const [, code = '', place = ''] = /^(\w+)-(\d+)$/.exec(addressId) ?? []
  const postcode = written(code)
  return postcode ? addressAt(postcode, Number(place)) : undefined
}
