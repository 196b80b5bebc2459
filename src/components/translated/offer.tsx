import { useNavigation } from '@react-navigation/native'
import { Offer as Base, type OfferProps as BaseProps } from 'pellory'

type OfferProps = Omit<BaseProps, 'onButtonPress'> & {
  /** What the search results show when the card has no action of its own. */
  searchTerm?: string | undefined
  onCTAPress?: (() => void) | undefined
}

export function Offer({ searchTerm, onCTAPress, ...offer }: OfferProps) {
  const navigation = useNavigation()
  const openResults = () =>
    navigation.navigate('RootStack', {
      screen: 'BottomTabs',
      params: {
        screen: 'ShopStack',
        params: { screen: 'SearchResults', params: { initialFacets: searchTerm } },
      },
    })
  return <Base {...offer} onButtonPress={onCTAPress ?? openResults} />
}
