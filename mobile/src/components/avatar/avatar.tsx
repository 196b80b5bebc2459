import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { colours } from '../../tokens/colours'
import { accessibility } from '../../utilities/accessibility'
import { linkOrButton } from '../../utilities/link-or-button'
import { Badge } from '../badge/badge'
import { Text, type TextProps, type TextVariant } from '../text/text'
import { View } from '../view/view'
import { AvatarPicture, type AvatarPictureProps } from './parts/avatar-picture'

export type AvatarProps = {
  imageURI?: string | undefined
  size?: number | undefined
  /** The side of a photo, as a share of the circle. */
  imageScale?: number | undefined
  backgroundColor?: string | undefined
  /** Stands in the circle when there is no picture. */
  children?: ReactNode
  iconProps?: AvatarPictureProps['iconProps'] | undefined
  label?: string | undefined
  labelTextVariant?: TextVariant | undefined
  labelType?: TextProps['type']
  labelFontWeight?: 'medium' | 'bold' | 'regular' | undefined
  labelColor?: string | undefined
  isSelected?: boolean | undefined
  onPress?: (() => void) | undefined
  /** Where a press leads, which makes the picture a link in a browser. */
  href?: string | undefined
  showAvatar?: boolean | undefined
  testID?: string | undefined
}

const camera = {
  icon: 'Camera',
  iconColor: colours.neutral.smoke.value,
  iconBgColor: colours.neutral.snow.value,
} as const

/** A round picture with an optional label. One that can't be pressed is decoration to a screen reader. */
export function Avatar({
  imageURI,
  size = 140,
  imageScale = 1,
  backgroundColor = colours.neutral.smoke.value,
  children,
  iconProps = camera,
  label,
  labelTextVariant,
  labelType = 'body',
  labelFontWeight = 'medium',
  labelColor,
  isSelected,
  onPress,
  href,
  showAvatar = true,
  testID = 'avatar-container',
}: AvatarProps) {
  if (!showAvatar) return null
  const hidden = {
    accessibilityElementsHidden: true,
    importantForAccessibility: 'no-hide-descendants',
  } as const
  const contents = (
    <View style={styles.circle}>
      {isSelected ? (
        <View absolute right={0} top={10} zIndex={1} testID="avatar-badge">
          <Badge iconName="TickFill" width={28} height={28} />
        </View>
      ) : null}
      <AvatarPicture
        imageURI={imageURI}
        size={size}
        imageScale={imageScale}
        backgroundColor={backgroundColor}
        isSelected={isSelected === true}
        iconProps={iconProps}
      >
        {children}
      </AvatarPicture>
    </View>
  )
  const words = label ? (
    <Text
      {...{ [labelFontWeight]: true }}
      variant={labelTextVariant}
      type={labelType}
      color={labelColor}
      textAlign="center"
      // The picture above is named after it.
      {...(onPress && { 'aria-hidden': true })}
      style={styles.label}
    >
      {label}
    </Text>
  ) : null
  return (
    <View center testID={testID} {...(onPress ? undefined : hidden)}>
      {onPress ? (
        <Pressable
          {...accessibility({
            accessible: true,
            ...linkOrButton(href, onPress),
            ...(!href && imageURI && { accessibilityRole: 'imagebutton' as const }),
            accessibilityLabel: label,
            accessibilityState: { selected: isSelected },
          })}
          style={({ pressed }) => [styles.pressable, { opacity: pressed ? 0.7 : 1 }]}
        >
          {contents}
          {words}
        </Pressable>
      ) : (
        <>
          {contents}
          {words}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  pressable: { alignItems: 'center' },
  circle: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 10 },
})
