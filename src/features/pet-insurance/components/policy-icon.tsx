import Svg, { Circle, Path } from 'react-native-svg'

const drawings = {
  /** Four lines of a list. */
  DetailsList:
    'M7 8h2v2H7zM11 8h9v2h-9zM7 11.5h2v2H7zM11 11.5h9v2h-9zM7 15h2v2H7zM11 15h9v2h-9zM7 18.500h2v2H7zM11 18.500h9v2h-9z',
  /** A sheet with a folded corner. */
  Documents: 'M8.500 6h7v4.500H20V21H8.500zM16.500 6l3.500 3.500h-3.500z',
  /** A card with its stripe. */
  Payments: 'M6 8.500h15v2H6zM6 12h15v7H6zM8 15.500v1.500h3v-1.500zM12 15.500v1.500h3v-1.500z',
}

export type PolicyIconName = keyof typeof drawings

export const PolicyIcon = ({ name }: { name: PolicyIconName }) => (
  <Svg width={27} height={27} viewBox="0 0 27 27">
    <Circle cx={13.5} cy={13.5} r={13.5} fill="#002828" />
    <Path d={drawings[name]} fill="#F0E6DC" fillRule="evenodd" />
  </Svg>
)
