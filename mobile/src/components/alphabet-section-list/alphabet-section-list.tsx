import { lazy, Suspense } from 'react'
import type { AlphabetSection } from './group-words-by-letter'

export type AlphabetSectionListProps<Name extends { name: string }> = {
  /** Shown in the order given. */
  data: AlphabetSection<Name>[]
  onItemPress: (item: Name) => void
  /** Takes the place of the jump to the group of a pressed letter. */
  handleScrollToIndexOverride?: ((index: number) => void) | undefined
}

// `lazy` forgets the type of the names.
const Groups = lazy(() => import('./parts/groups')) as <Name extends { name: string }>(
  props: AlphabetSectionListProps<Name>,
) => React.ReactNode

/** Names grouped under their first letters, with a strip of the letters that jumps to a group. */
export const AlphabetSectionList = <Name extends { name: string }>(props: AlphabetSectionListProps<Name>) => (
  <Suspense fallback={null}>
    <Groups {...props} />
  </Suspense>
)
