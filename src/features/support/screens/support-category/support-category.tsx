import { ScrollView, StyleSheet } from 'react-native'

import { Blocks } from '@/components/boundary/blocks'
import { colours, columnOf, HeaderSummary, Skeleton, spacing, Text, View } from '@/components/design-system'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { HereToHelp } from '@/features/support/components/here-to-help/here-to-help'
import { HomeOfHelp } from '@/features/support/components/home-of-help/home-of-help'
import { LiveChat } from '@/features/support/components/live-chat/live-chat'

import { useSupportCategory, type SupportCategoryNavigation } from './hooks/use-support-category'
import { supportCategorySkeleton } from './skeleton-layout'

type SupportCategoryProps = {
  navigation: SupportCategoryNavigation
  route: { params?: { supportCategory?: string } }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.neutral.white.value },
  questions: {
    ...columnOf('page'),
    gap: spacing.xxl,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xxl,
  },
})

/** Every question of one subject. */
export function SupportCategory({ navigation, route }: SupportCategoryProps) {
  const category = useSupportCategory(route.params?.supportCategory, navigation)
  const { title, questions, homeOfHelpData } = category
  return (
    <ScrollView ref={category.scrollViewRef} style={styles.screen} testID="support-category-screen">
      <Blocks>
        <Skeleton isLoading={category.isLoading} layout={supportCategorySkeleton}>
          <View style={styles.questions}>
            <View testID="support-category-header-summary">
              <HeaderSummary heading={title} />
            </View>
            {questions.map((group, index) => (
              <View key={group.title} testID="support-category-questions-container" gap="sm">
                <Text type="brand" variant="heading_3" accessibilityRole="header">
                  {group.title}
                </Text>
                <QuestionsAccordion
                  accordionData={group.accordionElements}
                  itemRefs={category.itemRefs[index]}
                  onSectionToggle={category.sectionToggleCallbacks[index]}
                />
              </View>
            ))}
          </View>
        </Skeleton>
        {homeOfHelpData ? (
          <HomeOfHelp content={homeOfHelpData} onSupportLinkPress={category.handleSupportLinkPress} />
        ) : null}
        <LiveChat />
        <HereToHelp />
      </Blocks>
    </ScrollView>
  )
}
