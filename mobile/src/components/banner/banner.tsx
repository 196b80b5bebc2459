import { Pressable, StyleSheet, type TextStyle, type ViewProps } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { hexToRGBA } from '../../utilities/hex-to-rgba'
import { Button } from '../button/button'
import { Image } from '../image/image'
import { Text } from '../text/text'
import { VideoPlayer, type VideoPlayerProps } from '../video-player/video-player'
import { View } from '../view/view'

export const defaultTallHeightToken = 328
export const shortHeightToken = 168

type Sizes = {
  variant?: string
  tallHeightToken?: number
  /** The room that a carousel needs for its dots. */
  progressDotsHeight?: number
}

export type ImageBannerProps = Sizes & {
  type?: string
  title?: string
  subHeading?: string
  align?: TextStyle['textAlign']
  backgroundColour?: string
  backgroundImageUri?: string
  buttonLabel?: string
  buttonOnPress?: () => void
  /** The whole banner is pressed instead of its button alone. */
  enableFullPressable?: boolean
  onLayout?: ViewProps['onLayout']
  testID?: string
}

export type BannerProps = ImageBannerProps | (Sizes & { type: 'video' } & Omit<VideoPlayerProps, 'height'>)

const white = colours.neutral.white.value

function heightOf({
  variant = 'tall',
  tallHeightToken = defaultTallHeightToken,
  progressDotsHeight = 0,
}: Sizes) {
  return (variant === 'tall' ? tallHeightToken : shortHeightToken) + 2 * progressDotsHeight
}

const isVideo = (props: BannerProps): props is Extract<BannerProps, { type: 'video' }> =>
  props.type === 'video'

/** A picture with words and a call to action over it, or a video. */
export const Banner = (props: BannerProps) =>
  isVideo(props) ? <VideoPlayer {...props} height={heightOf(props)} /> : <ImageBanner {...props} />

function ImageBanner({ backgroundColour, backgroundImageUri, onLayout, ...props }: ImageBannerProps) {
  const { enableFullPressable, buttonOnPress, progressDotsHeight = 0, testID } = props
  const box = {
    // Large text may need more.
    minHeight: heightOf(props),
    borderRadius: 8,
    justifyContent: 'center',
    paddingTop: progressDotsHeight,
    // Over a picture a slight shade keeps the words readable.
    backgroundColor: backgroundImageUri ? hexToRGBA(colours.brand.dark.value, 0.35) : backgroundColour,
  } as const

  return (
    <View onLayout={onLayout}>
      {backgroundImageUri ? (
        <Image
          source={{ uri: backgroundImageUri }}
          style={[StyleSheet.absoluteFill, { borderRadius: 8, backgroundColor: backgroundColour }]}
          testID="banner-image"
        />
      ) : null}
      {enableFullPressable ? (
        <Pressable
          accessibilityRole="button"
          onPress={buttonOnPress}
          testID={testID}
          style={({ pressed }) => [box, { opacity: pressed ? 0.85 : 1 }]}
        >
          <Words {...props} />
        </Pressable>
      ) : (
        <View style={box} testID={testID}>
          <Words {...props} />
        </View>
      )}
    </View>
  )
}

function Words({
  variant = 'tall',
  title,
  subHeading,
  align,
  buttonLabel,
  buttonOnPress,
  enableFullPressable,
  progressDotsHeight = 0,
}: ImageBannerProps) {
  const tall = variant === 'tall'
  const side = tall ? spacing.mega : spacing.xl
  return (
    <>
      <Text
        type="brand"
        variant="heading_2"
        color={white}
        textAlign={align}
        numberOfLines={2}
        adjustsFontSizeToFit
        testID="banner-heading"
        style={{ marginHorizontal: side }}
      >
        {title}
      </Text>
      <Text
        variant="caption"
        color={white}
        textAlign={align}
        testID="banner-subheading"
        style={{ marginTop: spacing.xxs, marginHorizontal: align === 'center' ? spacing.md : side }}
      >
        {subHeading}
      </Text>
      {buttonLabel ? (
        <Button
          label={buttonLabel}
          fullWidth={false}
          variant={tall ? 'filled' : 'ghost'}
          theme={tall ? 'brand' : 'white'}
          onPress={buttonOnPress}
          testID="banner-cta"
          // One press target is enough for keyboards and screen readers.
          accessibilityRole={enableFullPressable ? 'none' : 'button'}
          tabIndex={enableFullPressable ? -1 : undefined}
          style={[
            { marginTop: spacing.lg },
            align === 'left' && { alignSelf: 'flex-start', marginHorizontal: side },
          ]}
        />
      ) : null}
      {progressDotsHeight ? <View height={progressDotsHeight} marginVertical="md" /> : null}
    </>
  )
}
