import { dog } from '../../example-tools/picture'
import { OfferTile } from './offer-tile'
import { PrimaryAndInfoTile } from './primary-and-info-tile'

const words = {
  title: 'A third off dog beds',
  subTitle: 'Until Sunday, in shops and online',
  buttonText: 'See the beds',
  image: dog,
  slug: 'dog-beds',
  onItemPress: () => undefined,
}

export default [
  { name: 'offer', element: <OfferTile {...words} /> },
  { name: 'information', element: <PrimaryAndInfoTile {...words} /> },
]
