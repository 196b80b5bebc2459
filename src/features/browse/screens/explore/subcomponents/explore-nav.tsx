import { FlatList, SectionList, StyleSheet } from 'react-native'

import type { ExploreMenuNode } from '@/api/contract/content'
import { Boundary } from '@/components/boundary/boundary'
import { AnimatedView, animationStyles, columnOf, NavSectionHeader, View } from '@/components/design-system'

import type { ExploreNavExtraItem, ExploreNavItem } from '../explore-menu'
import { useExploreNav } from '../hooks/use-explore-nav'
import { MenuRow } from './menu-row'
import { TierHeader } from './tier-header'

type ExploreNavProps = { navData: ExploreMenuNode; extraItems: ExploreNavExtraItem[] }

const keyOf = ({ itemId, itemPath }: ExploreNavItem) => itemId ?? itemPath.join('-')
const SectionEdge = () => <View height={16} />

/** The shop's menu, one tier at a time. */
export function ExploreNav({ navData, extraItems }: ExploreNavProps) {
  const { listRef, itemToDisplay, showBackButton, handleBack, handleNav } = useExploreNav(navData, extraItems)
  const rows = itemToDisplay.data
  const shared = {
    renderItem: ({ item }: { item: ExploreNavItem }) => (
      <Boundary>
        <MenuRow item={item} onPress={handleNav} />
      </Boundary>
    ),
    keyExtractor: keyOf,
    ListHeaderComponent: (
      <TierHeader title={itemToDisplay.title} showBackButton={showBackButton} onBack={handleBack} />
    ),
    showsVerticalScrollIndicator: false,
    contentContainerStyle: styles.content,
  }
  return (
    // Each tier starts at its top.
    <AnimatedView key={itemToDisplay.itemPath.join('-')} {...animationStyles.fadeIn} style={styles.tier}>
      {rows[0]?.showChildren ? (
        <SectionList
          ref={listRef}
          {...shared}
          sections={rows}
          stickySectionHeadersEnabled={false}
          SectionSeparatorComponent={SectionEdge}
          renderSectionHeader={({ section }) => (
            <NavSectionHeader label={section.title} imageURI={section.image ?? ''} />
          )}
        />
      ) : (
        <FlatList ref={listRef} {...shared} data={rows} />
      )}
    </AnimatedView>
  )
}

const styles = StyleSheet.create({
  tier: { flex: 1 },
  content: {
    ...columnOf('page'),
    paddingHorizontal: 12,
    paddingBottom: 24,
  },
})
