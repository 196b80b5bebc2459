import { useOpen } from '@/navigation/open'
import { Offer as Base, type OfferProps as BaseProps } from 'pellory'

type OfferProps = Omit<BaseProps, 'onButtonPress'> & {
  /** What the search results show when the card has no action of its own. */
  searchTerm?: string | undefined
  onCTAPress?: (() => void) | undefined
}

export function Offer({ searchTerm, onCTAPress, ...offer }: OfferProps) {
  const open = useOpen()
  const openResults = () => open('SearchResults', { initialFacets: searchTerm })
  return <Base {...offer} onButtonPress={onCTAPress ?? openResults} />
}
