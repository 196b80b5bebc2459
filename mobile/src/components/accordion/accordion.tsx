import type { ComponentRef, ReactNode, RefObject } from 'react'
import type { View as PlatformView, StyleProp, ViewStyle } from 'react-native'

import {
  ExpandableScreenSection,
  type ExpandableScreenSectionProps,
} from '../expandable-screen-section/expandable-screen-section'
import { View } from '../view/view'
import { useAccordion, type ExpandedState } from './hooks/use-accordion'

type Passed =
  | 'labelNumber'
  | 'labelType'
  | 'isBold'
  | 'description'
  | 'iconHeader'
  | 'iconUrl'
  | 'retainSubtitleWhenExpanded'
  | 'headerIconName'
  | 'headerIconColour'
  | 'headerIconSize'
  | 'expandedIndicator'
  | 'style'
  | 'headerStyles'

export type AccordionItem = Pick<ExpandableScreenSectionProps, Passed> & {
  /** Unique within the accordion. */
  label: string
  id?: string
  renderContent: (isOpen: boolean) => ReactNode
}

export type AccordionProps = {
  data: readonly AccordionItem[]
  /** Lets several sections be open at once. */
  isExpandMultiple?: boolean
  openFirstItem?: boolean
  showDividers?: boolean
  /** Called when a section opens, with its place in `data`. */
  onSectionToggle?: (index: number) => void
  onExpandedStateChange?: (state: ExpandedState) => void
  /** One for the outer view of each section, to measure it or scroll to it. */
  itemRefs?: readonly RefObject<ComponentRef<typeof PlatformView> | null>[]
  containerStyles?: StyleProp<ViewStyle>
  contentContainerStyles?: StyleProp<ViewStyle>
}

/** A list of sections that open and close. */
export function Accordion({
  data,
  isExpandMultiple,
  openFirstItem,
  showDividers = true,
  onSectionToggle,
  onExpandedStateChange,
  itemRefs,
  containerStyles,
  contentContainerStyles,
}: AccordionProps) {
  const { expanded, toggle } = useAccordion({
    data,
    isExpandMultiple,
    openFirstItem,
    onSectionToggle,
    onExpandedStateChange,
  })
  return (
    <View testID="accordion">
      {data.map(({ id, renderContent, ...item }, index) => {
        const isOpen = expanded[item.label] ?? false
        return (
          <View key={id ?? `${item.label}-${index}`} marginVertical="xxs" style={containerStyles}>
            <ExpandableScreenSection
              expandedIndicator="chevron"
              isBold
              {...item}
              ref={itemRefs?.[index]}
              selected={isOpen}
              onPress={() => toggle(item.label)}
              showDivider={showDividers}
              contentContainerStyles={contentContainerStyles}
              testID={`expandable-screen-section-${index}`}
            >
              {renderContent(isOpen)}
            </ExpandableScreenSection>
          </View>
        )
      })}
    </View>
  )
}
