import { Platform } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Button } from '../button/button'
import { IconButton } from '../icon-button/icon-button'
import { BackgroundCurveSymmetrical } from '../icon/background-drawings'
import type { IconName } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import { lookOf, splitOf, type MessageTileTheme, type MessageTileVariant } from './message-tile-theme'
import { TilePicture } from './parts/tile-picture'

export type MessageTileProps = {
  title?: string
  subTitle?: string
  buttonText?: string
  onPress?: () => void
  theme: MessageTileTheme
  variant?: MessageTileVariant | undefined
  imageUrl?: string | undefined
  imageSize?: number
  /** Describes the picture. */
  accessibilityLabel?: string | undefined
  /** Drawn under the picture. */
  bottomIcon?: IconName
  hideClose?: boolean
  onClose?: () => void
  closeAccessibilityLabel?: string
  isFullWidth?: boolean
  testID?: string
}

const android = Platform.OS === 'android'

/** A message in the customer's colours: words and a call to action beside a picture. */
export function MessageTile({
  title,
  subTitle,
  buttonText,
  onPress,
  theme,
  variant,
  imageUrl,
  imageSize,
  accessibilityLabel,
  bottomIcon,
  hideClose = false,
  onClose,
  closeAccessibilityLabel = 'Close Modal',
  isFullWidth = false,
  testID,
}: MessageTileProps) {
  const look = lookOf(theme)
  const split = splitOf(variant)
  return (
    <View
      flexG
      width={isFullWidth ? '100%' : 327}
      minHeight={180}
      overflow="hidden"
      borderRadius={8}
      bgColor={look.background}
      testID={testID}
    >
      {variant === 'pawprint' ? (
        <View absolute top={0} right={0} bottom={0} width="50%" testID="message-tile-curve">
          <BackgroundCurveSymmetrical fill={look.curve} scale={1.2} />
        </View>
      ) : null}
      <View flexG row padding="lg">
        <View flex row>
          <View style={split.text}>
            <Text
              type="brand"
              variant="subheading"
              color={look.text}
              numberOfLines={3}
              maxFontSizeMultiplier={1}
              style={[
                { paddingRight: split.inset ?? (imageUrl ? 0 : spacing.lg) },
                android && { fontSize: 18 },
              ]}
            >
              {title}
            </Text>
            <Text
              variant="caption"
              color={look.text}
              maxFontSizeMultiplier={1.1}
              style={[
                { lineHeight: 17, marginTop: spacing.xxs, paddingRight: split.inset },
                android && { fontSize: 14 },
              ]}
            >
              {subTitle}
            </Text>
            {buttonText ? (
              <View flexG maxWidth={140} justifyContent="flex-end" paddingTop="lg">
                <Button
                  size="small"
                  theme={look.button}
                  label={buttonText}
                  onPress={onPress}
                  testID="message-tile-button"
                />
              </View>
            ) : null}
          </View>
          {imageUrl ? (
            <TilePicture
              uri={imageUrl}
              size={imageSize}
              label={accessibilityLabel}
              hasGuitarPick={variant === 'guitar pick'}
              bottomIcon={bottomIcon}
              style={split.picture}
            />
          ) : null}
        </View>
        {hideClose ? null : (
          <IconButton
            iconName="CrossOutline"
            variant="ghost"
            // On the pale curve a white cross would be lost.
            iconProps={{ color: variant === 'pawprint' ? colours.brand.dark.value : look.text }}
            accessibilityLabel={closeAccessibilityLabel}
            onPress={onClose}
            hitSlop={10}
            testID="message-tile-close"
            style={{ position: 'absolute', top: 0, right: 0 }}
          />
        )}
      </View>
    </View>
  )
}
