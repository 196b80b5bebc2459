import { useWindowDimensions } from 'react-native'

const widestCard = 360
/** The gaps beside a card and the edge of the next one. */
const rest = 40

export const useOfferCardWidth = () => Math.min(useWindowDimensions().width - rest, widestCard)
