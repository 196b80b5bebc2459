import { StyleSheet } from 'react-native'

import { colours, columnWidths, HeaderSummary, spacing, SupportLink, View } from '@/components/design-system'
import type { HomeOfHelpContent, HomeOfHelpItem } from '@/features/content/support-mappers'

type HomeOfHelpProps = {
  content: HomeOfHelpContent
  onSupportLinkPress: (item: HomeOfHelpItem) => void
  itemSpacing?: number
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colours.brand.dark.value, paddingTop: spacing.xxl },
  tiles: {
    width: '100%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
})

/** The ways into the help centre. */
export const HomeOfHelp = ({ content, onSupportLinkPress, itemSpacing = spacing.lg }: HomeOfHelpProps) => (
  <View style={[styles.panel, { paddingHorizontal: itemSpacing }]} testID="home-of-help">
    <HeaderSummary
      center
      marginBottom="xxl"
      heading={content.title}
      subheading={content.subTitle}
      textAlign="center"
      textColour={colours.neutral.white.value}
    />
    <View accessibilityRole="menu" style={[styles.tiles, { maxWidth: columnWidths.page - 2 * itemSpacing }]}>
      {content.items?.map((item) => (
        <SupportLink
          key={item.itemId}
          heading={item.title}
          imageUri={item.imageUri}
          itemSize={item.itemSize}
          itemSpacing={itemSpacing}
          buttonOnPress={() => onSupportLinkPress(item)}
        />
      ))}
    </View>
  </View>
)
