import { StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Button, type ButtonProps } from '../button/button'
import { Image } from '../image/image'
import { RoundedView } from '../rounded-view/rounded-view'
import { Text, type TextProps } from '../text/text'
import { View } from '../view/view'

export type BackgroundCurveBannerProps = {
  title: string
  titleTextStyles?: Pick<TextProps, 'type' | 'variant'>
  subHeading?: string
  /** Without these there is no button. */
  buttonProps?: Pick<ButtonProps, 'fullWidth' | 'size' | 'style' | 'variant' | 'theme' | 'onPress'>
  buttonLabel?: string
  backgroundImageProps?: { uri: string; alt?: string; styles?: StyleProp<ImageStyle> }
  backgroundColour?: string
  /** The whole style of the panel; its background is the panel's colour. */
  roundedViewStyles?: StyleProp<ViewStyle>
  layout?: 'vertical' | 'horizontal'
  testID?: string
}

const white = colours.neutral.white.value

/** A promotional banner: a curved panel with words on it, over a colour and perhaps a picture. */
export function BackgroundCurveBanner({
  title,
  titleTextStyles = { type: 'brand', variant: 'heading_2' },
  subHeading,
  buttonProps,
  buttonLabel,
  backgroundImageProps: picture,
  backgroundColour = colours.flavours.beige.value,
  roundedViewStyles,
  layout = 'vertical',
  testID,
}: BackgroundCurveBannerProps) {
  const across = layout === 'horizontal'
  const textAlign = across ? 'left' : 'center'
  const panel: ViewStyle = {
    backgroundColor: colours.brand.dark.value,
    ...StyleSheet.flatten(roundedViewStyles),
    ...(across && { width: '80%' }),
  }
  return (
    <View overflow="hidden" borderRadius={8} bgColor={backgroundColour} testID={testID}>
      <RoundedView
        curvePosition={across ? 'right' : 'bottom'}
        // The panel's place and size belong to the outer box, which the curve is part of.
        containerStyle={{
          width: panel.width,
          maxWidth: panel.maxWidth,
          alignSelf: across ? 'flex-start' : undefined,
          marginRight: across ? spacing.jumbo : 0,
          marginBottom: across ? 0 : spacing.jumbo,
        }}
        innerContainerStyle={
          across ? { paddingTop: 0, paddingBottom: spacing.md, paddingLeft: spacing.md } : undefined
        }
        style={{ ...panel, width: undefined, maxWidth: undefined }}
      >
        <Text
          {...titleTextStyles}
          color={white}
          textAlign={textAlign}
          numberOfLines={2}
          adjustsFontSizeToFit
          textBreakStrategy="simple"
        >
          {title}
        </Text>
        {subHeading ? (
          <Text variant="caption" color={white} textAlign={textAlign}>
            {subHeading}
          </Text>
        ) : null}
        {buttonProps ? (
          <Button
            {...buttonProps}
            label={buttonLabel}
            style={[{ alignSelf: 'flex-start' }, buttonProps.style]}
          />
        ) : null}
      </RoundedView>
      {picture ? (
        <Image
          source={{ uri: picture.uri }}
          alt={picture.alt}
          contentFit="contain"
          style={picture.styles}
          testID="background-curve-image"
        />
      ) : null}
    </View>
  )
}
