export type AddressLines = {
  line1?: string | null
  line2?: string | null
  city?: string | null
  postcode?: string | null
}

export const addressFormatter = ({ line1, line2, city, postcode }: AddressLines): string =>
  [line1, line2, city, postcode]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ')
