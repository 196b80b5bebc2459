import { StyleSheet } from 'react-native'

import type { BrandBannerBlock } from '@/api/contract/content'
import {
  Button,
  colours,
  columnOf,
  Image,
  RoundedView,
  spacing,
  Text,
  View,
} from '@/components/design-system'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'

const { brand, flavours, neutral } = colours
const warmGrey = flavours['warm-grey'].value

/** The head of a brand's page: its name and logo, and a picture that stands across the curve below. */
export function BrandsBanner({
  brandHeaderBanner = {},
}: {
  brandHeaderBanner: BrandBannerBlock | undefined
}) {
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  const { title, description, primaryCtaButtonText, primaryCtaPath, logoImage, mobileBackgroundImage } =
    brandHeaderBanner
  return (
    <View bgColor={warmGrey}>
      <View style={styles.block}>
        <View style={styles.words}>
          {logoImage ? (
            <View style={styles.stamp}>
              <Image source={{ uri: logoImage.url }} alt={logoImage.altText} style={styles.logo} />
            </View>
          ) : null}
          <Text
            type="brand"
            variant="heading_3"
            color={neutral.white.value}
            accessibilityRole="header"
            testID="brand-screen-title"
            style={styles.besideLogo}
          >
            {title}
          </Text>
          <Text variant="caption" color={neutral.white.value} style={styles.besideLogo}>
            {description}
          </Text>
          {primaryCtaButtonText ? (
            <Button
              size="small"
              fullWidth={false}
              label={primaryCtaButtonText}
              onPress={() => handleDestinationWithOptions(primaryCtaPath ?? '')}
              style={{ alignSelf: 'flex-start', marginTop: 4 }}
            />
          ) : null}
        </View>
      </View>
      <RoundedView
        curvePosition="top"
        containerStyle={styles.band}
        innerContainerStyle={styles.bandFill}
        style={{ backgroundColor: warmGrey }}
      >
        <Image
          source={{ uri: mobileBackgroundImage?.url }}
          alt={mobileBackgroundImage?.altText}
          contentFit="contain"
          style={styles.hero}
        />
      </RoundedView>
    </View>
  )
}

const styles = StyleSheet.create({
  // The picture reaches up into it, below the words however long they are.
  block: { minHeight: 350, paddingBottom: 170, backgroundColor: brand.dark.value },
  words: { ...columnOf('shop'), gap: spacing.sm, padding: 16 },
  besideLogo: { maxWidth: 480, paddingRight: 80 },
  stamp: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 77,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 8,
    backgroundColor: warmGrey,
  },
  logo: { width: 50, height: 50 },
  band: { marginTop: -100 },
  bandFill: { height: 140, paddingTop: 0 },
  hero: { width: 250, height: 250, alignSelf: 'center', marginTop: -120 },
})
