import type { StyleProp, ViewStyle } from 'react-native'

type MapPlace = {
  id: string
  latitude: number
  longitude: number
  /** What a screen reader says for the pin. */
  label?: string | undefined
  /** The number in the pin's head. */
  count?: number | undefined
  testID?: string | undefined
}

export type PlacesMapProps = {
  /** The map shows them all; a single one lies in its middle. */
  places: readonly MapPlace[]
  onPressPlace?: ((id: string) => void) | undefined
  /** A still map is a picture: it can't be moved. */
  still?: boolean | undefined
  style?: StyleProp<ViewStyle>
  testID?: string | undefined
}
