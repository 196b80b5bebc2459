import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Icon, type IconName } from '../icon/icon'
import { RemoteSvg } from '../remote-svg/remote-svg'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ExpandableScreenSectionHeaderProps = {
  label: string
  /** Shown before the label, with a full stop. */
  labelNumber?: string
  labelType?: 'body' | 'brand'
  isBold?: boolean
  /** Takes the place of the label's text, such as a logo. */
  iconHeader?: ReactElement
  headerIconName?: IconName
  headerIconColour?: string
  headerIconSize?: number
  /** A vector image from an address, when there is no `headerIconName`. */
  iconUrl?: string
  headerPlusMinusIconColour?: string
  headerStyles?: StyleProp<ViewStyle>
  expandedIndicator?: 'plus-minus' | 'chevron'
  selected?: boolean
  showDivider?: boolean
  dividerWidth?: ViewStyle['width']
}

const indicators = {
  'plus-minus': { closed: 'PlusOutline', open: 'MinusOutline' },
  chevron: { closed: 'ChevronDownOutline', open: 'ChevronUpOutline' },
} as const

const leftIconId = 'expandable-header-left-icon'

/** The row that a section is opened with. */
export function ExpandableScreenSectionHeader({
  label,
  labelNumber,
  labelType,
  isBold,
  iconHeader,
  headerIconName,
  headerIconColour,
  headerIconSize = 24,
  iconUrl,
  headerPlusMinusIconColour = colours.brand.dark.value,
  headerStyles,
  expandedIndicator = 'plus-minus',
  selected = false,
  showDivider = false,
  dividerWidth = '100%',
}: ExpandableScreenSectionHeaderProps) {
  const indicator = indicators[expandedIndicator][selected ? 'open' : 'closed']
  const words = { variant: 'subheading', type: labelType, medium: !isBold, bold: isBold } as const

  return (
    <>
      {showDivider ? (
        <View absolute bottom={0} left={0} right={0} alignItems="center" style={{ pointerEvents: 'none' }}>
          <View
            height={selected ? 0 : 1}
            bgColor={colours.neutral.smoke.value}
            testID="expandable-screen-section-divider"
            style={{ width: dividerWidth }}
          />
        </View>
      ) : null}
      <View row centerV paddingVertical="md" testID="expandable-header-container" style={headerStyles}>
        {headerIconName ? (
          <Icon
            name={headerIconName}
            color={headerIconColour}
            width={headerIconSize}
            height={headerIconSize}
            testID={leftIconId}
          />
        ) : iconUrl ? (
          <View marginRight="lg" testID={leftIconId}>
            <RemoteSvg uri={iconUrl} size={headerIconSize} />
          </View>
        ) : null}
        <View row flex marginLeft={labelNumber || headerIconName ? 'sm' : 'zero'}>
          {labelNumber ? (
            <Text {...words} style={{ marginRight: spacing.xs }}>
              {labelNumber}.
            </Text>
          ) : null}
          {iconHeader ?? (
            <View flexS paddingRight="xxl" paddingLeft={headerIconName ? 'xl' : 'zero'}>
              <Text {...words} testID="expandable-header-label-text">
                {label}
              </Text>
            </View>
          )}
        </View>
        <Icon
          name={indicator}
          width={20}
          height={20}
          color={headerPlusMinusIconColour}
          testID={`expandable-icon-${indicator}`}
        />
      </View>
    </>
  )
}
