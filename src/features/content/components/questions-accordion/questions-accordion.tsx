import type { ComponentProps, ComponentRef, RefObject } from 'react'
import { StyleSheet, type StyleProp, type View, type ViewStyle } from 'react-native'

import { Accordion, colours, spacing } from '@/components/design-system'
import type { AccordionElement } from '@/features/content/types'

import { QuestionsAccordionContent } from './questions-accordion-content'

type Props = {
  accordionData: AccordionElement[]
  headerStyle?: StyleProp<ViewStyle>
  /** One for each question, so that the screen can scroll to it. */
  itemRefs?: readonly RefObject<ComponentRef<typeof View> | null>[]
  labelNumbered?: boolean
  /** Called with the place of a question that opens. */
  onSectionToggle?: ComponentProps<typeof Accordion>['onSectionToggle']
}

const styles = StyleSheet.create({
  header: {
    paddingRight: spacing.md,
    paddingLeft: spacing.xs,
    backgroundColor: colours.flavours['warm-grey'].value,
    borderBottomWidth: 1,
    borderBottomColor: colours.neutral.smoke.value,
  },
})

/** Questions of which one at a time shows its answer. Their titles must differ. */
export const QuestionsAccordion = ({
  accordionData,
  headerStyle,
  itemRefs,
  labelNumbered = true,
  onSectionToggle,
}: Props) => (
  <Accordion
    showDividers={false}
    itemRefs={itemRefs}
    onSectionToggle={onSectionToggle}
    data={accordionData.map(({ title, content }, index) => ({
      label: title,
      labelNumber: labelNumbered ? String(index + 1) : '',
      isBold: false,
      expandedIndicator: 'plus-minus',
      headerStyles: [styles.header, headerStyle],
      renderContent: (isOpen) => (
        <QuestionsAccordionContent content={content} isItemSelected={isOpen} itemLabel={title} />
      ),
    }))}
  />
)
