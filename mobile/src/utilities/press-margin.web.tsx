import { View, type Insets } from 'react-native'

/** A browser knows no `hitSlop`: put inside a pressable, this box widens its press area. */
export function PressMargin({ slop }: { slop: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />
}
