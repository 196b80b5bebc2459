import { useWindowDimensions } from 'react-native'

/** The window that the designs are drawn for. */
const reference = { width: 375, height: 812 }

/** Scales a size of the design to this window; `factor` says how far it follows the window. */
export function useNormalize(axis: 'width' | 'height' = 'width', factor = 0.5) {
  const ratio = useWindowDimensions()[axis] / reference[axis]
  return (size: number) => Math.round(size + (size * ratio - size) * factor)
}
