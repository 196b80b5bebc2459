import { StyleSheet } from 'react-native'

import regular from '../../../assets/fonts/nunito-400.woff2'
import semiBold from '../../../assets/fonts/nunito-600.woff2'
import bold from '../../../assets/fonts/nunito-700.woff2'
import extraBold from '../../../assets/fonts/nunito-800.woff2'
import { colours } from '../../../tokens/colours'

const faces: readonly [family: string, file: string][] = [
  ['Nunito_400Regular', regular],
  ['Nunito_600SemiBold', semiBold],
  ['Nunito_700Bold', bold],
  ['Nunito_800ExtraBold', extraBold],
]

/** The class that everything has in common that scrolls up and down. */
const scrolling = () => {
  const { box } = StyleSheet.create({ box: { overflowY: 'auto' } as object })
  // In a browser it also tells the classes of a style.
  const [name] = (StyleSheet as unknown as (style: object) => [string])(box)
  return name
}

const chosen = ':is([aria-checked=true],[aria-selected=true])'
/** Who has the system choose the colours sees none of ours, which else tell what is chosen. */
const forcedColours = [
  '@media (forced-colors:active){',
  `${chosen}{outline:3px solid Highlight;outline-offset:-1px}`,
  `${chosen}:focus-visible{outline:6px double Highlight}`,
  '}',
]

/** The typeface, and one look of keyboard focus for every control. */
export const pageStyle = [
  ...faces.map(
    ([family, file]) =>
      `@font-face{font-family:${family};src:url(${file}) format("woff2");font-weight:1 1000;font-display:swap}`,
  ),
  `:focus-visible{outline:2px solid ${colours.action.base.value};outline-offset:2px}`,
  // A field's label stands on its upper edge, and comes into sight with it. Only Chromium heeds a margin of the field.
  `.${scrolling()}{scroll-padding:40px 0}`,
  '[tabindex="-1"]:focus-visible{outline:none}',
  ...forcedColours,
  `::selection{background:${colours.brand.base.value};color:${colours.neutral.white.value}}`,
].join('\n')
