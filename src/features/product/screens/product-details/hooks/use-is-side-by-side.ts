import { useWindowDimensions } from 'react-native'

const leastWidth = 960

/** In a window this wide the picture stands on the left and what is chosen on the right. */
export const useIsSideBySide = () => useWindowDimensions().width >= leastWidth
