import type { ComponentRef, ReactElement, ReactNode, Ref } from 'react'
import type { View as PlatformView, StyleProp, ViewStyle } from 'react-native'

import { spacing } from '../../tokens/spacing'
import { Expandable } from '../expandable/expandable'
import { ExpandableContent } from '../expandable/expandable-content'
import { ExpandableHeader } from '../expandable/expandable-header'
import { View } from '../view/view'
import {
  ExpandableScreenSectionHeader,
  type ExpandableScreenSectionHeaderProps,
} from './expandable-screen-section-header'

export type ExpandableScreenSectionProps = ExpandableScreenSectionHeaderProps & {
  onPress?: () => void
  children?: ReactNode
  /** Stands under the header row while the section is closed. */
  description?: ReactElement
  retainSubtitleWhenExpanded?: boolean
  style?: StyleProp<ViewStyle>
  contentContainerStyles?: StyleProp<ViewStyle>
  testID?: string
  ref?: Ref<ComponentRef<typeof PlatformView>>
}

/** A section that its owner opens and closes by `selected`. */
export function ExpandableScreenSection({
  selected = false,
  onPress,
  children,
  description,
  retainSubtitleWhenExpanded = false,
  showDivider = true,
  style,
  contentContainerStyles,
  testID,
  ref,
  ...header
}: ExpandableScreenSectionProps) {
  return (
    <View ref={ref} fullWidth style={style} testID={testID}>
      <Expandable expanded={selected}>
        {/* The heading holds the button only, so that what is inside the section stays reachable. */}
        <View accessibilityRole="header">
          <ExpandableHeader
            onPress={onPress}
            testID={`${header.label.toLowerCase().replace(/\s/g, '-')}-expandable-header`}
          >
            <ExpandableScreenSectionHeader {...header} selected={selected} showDivider={showDivider} />
            {description && (!selected || retainSubtitleWhenExpanded) ? (
              <View
                marginTop={-spacing.md}
                marginBottom="xl"
                marginHorizontal="xxs"
                testID="expandable-header-description-text"
              >
                {description}
              </View>
            ) : null}
          </ExpandableHeader>
        </View>
        <ExpandableContent
          style={[{ paddingVertical: spacing.sm }, contentContainerStyles]}
          testID="expandable-screen-section-content-container"
        >
          {children}
        </ExpandableContent>
      </Expandable>
    </View>
  )
}
