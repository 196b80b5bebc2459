import { latePart } from '../late-part/late-part'
import type { AlphabetSection } from './group-words-by-letter'

export type AlphabetSectionListProps<Name extends { name: string }> = {
  /** Shown in the order given. */
  data: AlphabetSection<Name>[]
  onItemPress: (item: Name) => void
  /** The address that a name leads to, which makes it a link in a browser. */
  hrefOf?: ((item: Name) => string | undefined) | undefined
  /** Takes the place of the jump to the group of a pressed letter. */
  handleScrollToIndexOverride?: ((index: number) => void) | undefined
}

/** Names grouped under their first letters, with a strip of the letters that jumps to a group. */
// A late part forgets the type of the names.
export const AlphabetSectionList = latePart(async () => (await import('./parts/groups')).default) as <
  Name extends { name: string },
>(
  props: AlphabetSectionListProps<Name>,
) => React.ReactNode
