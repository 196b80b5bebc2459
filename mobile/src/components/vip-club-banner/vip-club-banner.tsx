import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Stack } from '../stack/stack'
import { Text, type TextVariant } from '../text/text'
import { View } from '../view/view'

export type VipClubBannerProps = {
  /** Ends the banner's name, which begins with its two lines. */
  accessibilityLabel: string
  accessibilityHint?: string
  topText: string
  bottomText: string
  topTextVariant?: TextVariant
  bannerImage?: ReactNode
  onPress?: () => void
}

/** The strip that opens the loyalty club's card. */
export const VipClubBanner = ({
  accessibilityLabel,
  accessibilityHint,
  topText,
  bottomText,
  topTextVariant = 'subheading',
  bannerImage,
  onPress,
}: VipClubBannerProps) => (
  <Pressable
    accessible
    accessibilityRole="button"
    accessibilityLabel={[topText, bottomText, accessibilityLabel].join(', ')}
    accessibilityHint={accessibilityHint}
    onPress={onPress}
    testID="vip-club-banner-pressable"
    style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
  >
    <View
      row
      center
      paddingVertical="md"
      paddingHorizontal="lg"
      bgColor={colours.flavours['warm-grey'].value}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      style={{ gap: spacing.lg }}
    >
      {bannerImage}
      <Stack flexS spacing="tiny">
        <Text type="brand" bold variant={topTextVariant}>
          {/* Apart from what follows, when it is read without its lines. */}
          {`${topText} `}
        </Text>
        <Text variant="legal">{bottomText}</Text>
      </Stack>
    </View>
  </Pressable>
)
