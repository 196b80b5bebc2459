/*
 * Holds the looks of rich text and the context that hands a block's text style down to its marks.
 * A block style has two halves: `blockStyles` gives the room around the block, and `textStyles`
 * the type of the words in it. Keeping them apart lets marks take on the type without the margins.
 */
import { createContext } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'

import { colours, spacing, typeface } from '@/components/design-system'

/**
 * Where `lineHeight` is left out, as for `h5` and `h6`, the platform chooses the height.
 */
const heading = (fontSize: number, lineHeight?: number): TextStyle => ({
  ...typeface('bold'),
  fontSize,
  lineHeight,
})

/** The room around a block, by its style. */
export const blockStyles = StyleSheet.create({
  normal: { marginBottom: spacing.lg },
  blockquote: {
    marginBottom: spacing.lg,
    paddingHorizontal: spacing.lg,
    borderLeftWidth: spacing.xs,
    borderLeftColor: colours.flavours['warm-grey'].value,
  },
  h1: { marginVertical: spacing.xl },
  h2: { marginVertical: spacing.lg },
  h3: { marginVertical: spacing.md },
  h4: { marginVertical: spacing.md },
  h5: { marginVertical: spacing.md },
  h6: { marginVertical: spacing.md },
})

/**
 * Taken from the keys above, so a style added there must also get an entry in `textStyles` before
 * the code compiles.
 */
export type BlockStyle = keyof typeof blockStyles

export const textStyles = StyleSheet.create<Record<BlockStyle, TextStyle>>({
  normal: {},
  blockquote: {},
  h1: { ...heading(32, 40), paddingTop: spacing.lg },
  h2: { ...heading(24, 30), paddingTop: spacing.md },
  h3: heading(18, 25),
  h4: heading(16, 25),
  h5: heading(14),
  h6: heading(10),
})

/**
 * The marker and the content share a row, and the content takes the width that is left, so long
 * lines wrap beside the marker.
 */
export const listStyles = StyleSheet.create({
  outermost: { marginVertical: spacing.md },
  item: { flexDirection: 'row' },
  marker: { marginHorizontal: spacing.sm },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
})

export const markStyles = StyleSheet.create({
  code: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    backgroundColor: colours.neutral.silver.value,
  },
  'strike-through': { textDecorationLine: 'line-through' },
})

export const utilityStyles = StyleSheet.create({ hidden: { display: 'none' } })

/** Nested texts inherit nothing: marked words learn the size of their block from here. */
export const SurroundingText = createContext<TextStyle>(textStyles.normal)
