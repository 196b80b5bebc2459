import {
  colours,
  columnOf,
  ScrollableAvatarMenu,
  Skeleton,
  Tabs,
  Text,
  View,
  type ScrollableAvatarMenuProps,
  type TabOption,
} from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type CategoryHeaderProps = {
  title: string | undefined
  /** Until then the title may still be on its way. */
  isNamed: boolean
  tabItems: TabOption[]
  selectedTab: string
  onTabPress: (id: string) => void
  categories: ScrollableAvatarMenuProps['items']
}

const column = columnOf('shop')
const black = colours.neutral.black.value

export function CategoryHeader({
  title,
  isNamed,
  tabItems,
  selectedTab,
  onTabPress,
  categories,
}: CategoryHeaderProps) {
  const { t } = useTranslation()
  return (
    <View paddingVertical="xl" bgColor={colours.flavours['off-white'].value} gap="md">
      {title ? (
        <Text
          type="brand"
          variant="heading_2"
          accessibilityRole="header"
          testID="category-header-title"
          style={[column, { paddingHorizontal: 16 }]}
        >
          {title}
        </Text>
      ) : null}
      {title || isNamed ? null : (
        <Skeleton
          isLoading
          layout={[{ width: 200, height: 30, marginLeft: 16 }]}
          containerStyle={{ ...column, backgroundColor: 'transparent' }}
        />
      )}
      {tabItems.length > 0 ? (
        <>
          <View style={column}>
            {/* No wider than on a phone, or the first label would leave the title's edge. */}
            <View width="100%" maxWidth={390}>
              <Tabs
                options={tabItems}
                selectedTab={selectedTab}
                onTabPress={onTabPress}
                underlined
                bgColor="transparent"
                defaultLabelColor={black}
                selectedTabTextColor={black}
                selectedUnderlineColor={black}
                accessibilityLabel={t('CategoryScreen.A11y.tabs')}
              />
            </View>
          </View>
          <ScrollableAvatarMenu items={categories} testID="category-carousel" />
        </>
      ) : null}
    </View>
  )
}
