import { StyleSheet } from 'react-native'

import type { BannerCarouselItem } from '@/api/contract/content'
import { Button, columnOf, hexToRGBA, spacing, Text, View, type Theme } from '@/components/design-system'

type BannerWordsProps = {
  banner: BannerCarouselItem
  theme: Theme
  isOverPicture: boolean
  onPrimaryPress: () => void
  onSecondaryPress: () => void
}

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

/** The title, the text and the buttons of a banner. */
export function BannerWords({
  banner,
  theme,
  isOverPicture,
  onPrimaryPress,
  onSecondaryPress,
}: BannerWordsProps) {
  const { contentAlignment = 'left', title, description, showPrimaryCta, showSecondaryCta } = banner
  const { background, text } = theme.cta
  return (
    <View style={[styles.column, { alignItems: sides[contentAlignment] }]}>
      <View
        style={[
          styles.words,
          { alignItems: sides[contentAlignment] },
          isOverPicture && [styles.panel, { backgroundColor: hexToRGBA(theme.background.value, 0.88) }],
        ]}
      >
        {title ? (
          <Text type="brand" variant="heading_2" bold color={theme.title.value} textAlign={contentAlignment}>
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text color={theme.body.value} textAlign={contentAlignment}>
            {description}
          </Text>
        ) : null}
        {showPrimaryCta || showSecondaryCta ? (
          <View row wrap style={styles.buttons} testID="banner-button-container">
            {showPrimaryCta ? (
              <Button
                label={banner.primaryCtaButtonText ?? ''}
                fullWidth={false}
                onPress={onPrimaryPress}
                style={{ backgroundColor: background.value }}
                labelStyles={{ color: text.value }}
                testID="main-banner-primary-cta"
              />
            ) : null}
            {showSecondaryCta ? (
              <Button
                variant="outlined"
                label={banner.secondaryCtaButtonText ?? ''}
                fullWidth={false}
                onPress={onSecondaryPress}
                style={{ borderColor: background.value }}
                labelStyles={{ color: background.value }}
                testID="main-banner-secondary-cta"
              />
            ) : null}
          </View>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: columnOf('shop'),
  panel: {
    width: 'auto',
    maxWidth: 560,
    marginTop: 24,
    marginHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 8,
  },
  words: {
    width: '100%',
    gap: spacing.xs,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 4,
  },
  buttons: { gap: spacing.md, marginTop: 8 },
})
