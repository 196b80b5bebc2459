import { StyleSheet } from 'react-native'

import type { BannerCarouselItem } from '@/api/contract/content'
import { Image, View } from '@/components/design-system'

import { BannerWords } from './banner-words'
import { PawprintShroud } from './pawprint-shroud'
import { MAIN_BANNER_HEIGHT } from './place-background'
import { PressableWrapper } from './pressable-wrapper'
import { useMainBanner } from './use-main-banner'

export function MainBanner(banner: BannerCarouselItem) {
  const {
    handlePrimaryCtaPress,
    handleSecondaryCtaPress,
    bannerThemeObject: theme,
    scaledDimensions,
    backgroundXOffset,
    backgroundYOffset,
  } = useMainBanner(banner)
  const { logoImage, mobileForegroundImage, pawprintMobileBackgroundImage, displayPawprint } = banner
  // With the button shown, only the button responds.
  const isPressable = banner.primaryCtaPath && !banner.showPrimaryCta
  const pawprint = displayPawprint ? theme['pawprint-background']?.value : undefined
  return (
    <PressableWrapper
      onPress={isPressable ? handlePrimaryCtaPress : undefined}
      label={banner.title}
      style={[styles.banner, { backgroundColor: theme.background.value }]}
    >
      <Image
        source={{ uri: banner.mobileBackgroundImage?.url }}
        alt={banner.mobileBackgroundImage?.altText}
        style={[styles.behind, scaledDimensions, { left: backgroundXOffset, top: backgroundYOffset }]}
        testID="main-banner-background-image"
      />
      {logoImage ? (
        <View style={[styles.stamp, { backgroundColor: theme['logo-background']?.value }]}>
          <Image
            source={{ uri: logoImage.url }}
            alt={logoImage.altText}
            contentFit="contain"
            style={styles.fill}
            testID="main-banner-logo-image"
          />
        </View>
      ) : null}
      <BannerWords
        banner={banner}
        theme={theme}
        // A picture as wide as a large window comes up behind the words.
        isOverPicture={scaledDimensions.height > MAIN_BANNER_HEIGHT}
        onPrimaryPress={handlePrimaryCtaPress}
        onSecondaryPress={handleSecondaryCtaPress}
      />
      <View style={[styles.pawprint, { backgroundColor: pawprint }]}>
        {pawprintMobileBackgroundImage ? (
          <Image
            source={{ uri: pawprintMobileBackgroundImage.url }}
            style={StyleSheet.absoluteFill}
            testID="main-banner-pawprint-background-image"
          />
        ) : null}
        {displayPawprint ? <PawprintShroud width={375} height={80} fill={theme.background.value} /> : null}
        {mobileForegroundImage ? (
          <Image
            source={{ uri: mobileForegroundImage.url }}
            alt={mobileForegroundImage.altText}
            contentFit="contain"
            style={styles.fill}
            testID="main-banner-foreground-image"
          />
        ) : null}
      </View>
    </PressableWrapper>
  )
}

const styles = StyleSheet.create({
  banner: { minHeight: MAIN_BANNER_HEIGHT, overflow: 'hidden' },
  behind: { position: 'absolute' },
  stamp: {
    width: 75,
    height: 75,
    marginLeft: 16,
    padding: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  fill: { width: '100%', height: '100%' },
  pawprint: { flex: 1, justifyContent: 'center', paddingVertical: 8 },
})
