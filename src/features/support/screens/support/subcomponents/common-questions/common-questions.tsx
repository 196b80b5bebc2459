import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { Button, colours, ScrollableOptionsMenu, spacing, Text, View } from '@/components/design-system'
import { PortableText } from '@/components/portable-text/portable-text'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import type { Marker } from '@/features/support/components/question-scroll/use-question-scroll'

import { useCommonQuestions, type CommonQuestionsInput } from './use-common-questions'

type CommonQuestionsProps = CommonQuestionsInput & {
  itemRefs: Marker[]
  onSectionToggle: (index: number) => void
}

const centred: ComponentProps<typeof PortableText>['components'] = {
  block: { normal: ({ children }) => <Text textAlign="center">{children}</Text> },
}

const styles = StyleSheet.create({
  callout: {
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.xxl,
    borderRadius: 16,
    backgroundColor: colours.flavours['off-white'].value,
  },
})

/** What is asked most, subject by subject. */
export function CommonQuestions({ itemRefs, onSectionToggle, ...input }: CommonQuestionsProps) {
  const { t, selectedMenuItem, accordionElements, cta, ...questions } = useCommonQuestions(input)
  if (!selectedMenuItem) return null
  return (
    <View testID="common-questions-section" gap="lg">
      <Text type="brand" variant="heading_2" accessibilityRole="header">
        {t('Support.CommonQuestions.commonQuestions')}
      </Text>
      <View row>
        <ScrollableOptionsMenu
          items={questions.supportCategoryNames}
          selectedItem={selectedMenuItem}
          onItemPress={questions.handleSelectCategory}
          gradientColour={colours.neutral.white.value}
        />
      </View>
      <QuestionsAccordion
        key={selectedMenuItem}
        accordionData={accordionElements}
        itemRefs={itemRefs}
        onSectionToggle={onSectionToggle}
      />
      <View style={styles.callout} testID="common-questions-extra-help-box">
        <Text type="brand" variant="subheading" medium textAlign="center">
          {cta.calloutTitle}
        </Text>
        {cta.calloutDescription ? <PortableText value={cta.calloutDescription} components={centred} /> : null}
        <Button label={cta.calloutButtonLabel} fullWidth={false} onPress={questions.handleMoreHelpPress} />
      </View>
    </View>
  )
}
