import type { ComponentType, ReactNode } from 'react'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Expandable } from '../expandable/expandable'
import { ExpandableContent } from '../expandable/expandable-content'
import { ExpandableHeader } from '../expandable/expandable-header'
import { Text } from '../text/text'
import { View } from '../view/view'
import { radioDimensions, RadioDot } from './parts/radio-dot'

export { radioDimensions }
export const radioToTextMargin = spacing.md

export type ExpandableRadioProps = {
  label?: string | undefined
  selected?: boolean | undefined
  onPress?: (() => void) | undefined
  /** Shown only while the option is selected. */
  children?: ReactNode
  /** "box" draws a card. */
  variant?: 'box' | 'standard' | undefined
  /** "text" sets the content under the label instead of under the circle. */
  alignment?: 'radio' | 'text' | undefined
  HeaderRightComponent?: ComponentType | undefined
  disabled?: boolean | undefined
  testID?: string | undefined
}

/** An option that opens its content while it is selected. */
export function ExpandableRadio({
  label,
  selected = false,
  onPress,
  children,
  variant = 'box',
  alignment = 'radio',
  HeaderRightComponent,
  disabled = false,
  testID,
}: ExpandableRadioProps) {
  const box = variant === 'box'
  const border = selected
    ? { borderWidth: 2, borderColor: colours.brand.base.value }
    : { borderWidth: 1, borderColor: colours.neutral.silver.value }
  return (
    <Expandable
      expanded={selected}
      fullWidth
      testID={testID}
      {...(box && { ...border, borderRadius: 8, bgColor: colours.neutral.white.value })}
    >
      {/* The header is the radio, not the whole box: a screen reader must reach the fields in the content. */}
      <ExpandableHeader
        accessibilityRole="radio"
        accessibilityState={{ selected, checked: selected, disabled }}
        accessibilityLabel={label}
        onPress={onPress}
        disabled={disabled}
      >
        <View
          row
          centerV
          justifyContent="space-between"
          borderBottomWidth={box && selected && children ? 1 : 0}
          borderColor={colours.neutral.smoke.value}
          testID="expandable-header-container"
        >
          <View row centerV flexS paddingVertical="md" paddingHorizontal={box ? 'lg' : 'zero'}>
            <RadioDot selected={selected} disabled={disabled} />
            <Text
              medium
              variant={box ? 'subheading' : 'caption'}
              color={disabled ? colours.neutral.silver.value : undefined}
              style={{ flexShrink: 1 }}
            >
              {label}
            </Text>
          </View>
          {HeaderRightComponent ? <HeaderRightComponent /> : null}
        </View>
      </ExpandableHeader>
      <ExpandableContent>
        <View
          marginVertical={box ? 'xxl' : 'xs'}
          paddingHorizontal={box ? 'lg' : undefined}
          paddingLeft={alignment === 'text' ? radioDimensions + radioToTextMargin : undefined}
          testID="expandable-radio-content-container"
        >
          {children}
        </View>
      </ExpandableContent>
    </Expandable>
  )
}
