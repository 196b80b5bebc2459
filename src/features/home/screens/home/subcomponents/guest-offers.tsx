import { StyleSheet } from 'react-native'

import {
  Button,
  colours,
  Image,
  Offer,
  ProgressCarousel,
  RoundedView,
  spacing,
  Text,
  View,
} from '@/components/design-system'
import type { GuestOffersCopy } from '@/features/content/content-mappers'

import { useOfferCardWidth } from '../hooks/use-offer-card-width'
import { useOpenRegistration } from '../hooks/use-open-registration'
import { useTopOffers } from '../hooks/use-top-offers'
import { SectionPlaceholder } from './section-placeholder'

const { brand, flavours, neutral } = colours

/** What a guest may have today, and how to get more. */
export function GuestOffers({ title, subtitle, image, primaryButton, secondaryButton }: GuestOffersCopy) {
  const { topOffers, isLoading, navigateToVouchersAndOffers } = useTopOffers()
  const openRegistration = useOpenRegistration()
  const cardWidth = useOfferCardWidth()
  return (
    <View bgColor={brand.dark.value} testID="guest-offers-container">
      <View style={styles.invitation}>
        <Image source={{ uri: image.url }} contentFit="contain" alt={image.altText} style={styles.picture} />
        <Text
          type="brand"
          variant="heading_2"
          textAlign="center"
          color={neutral.white.value}
          accessibilityRole="header"
        >
          {title}
        </Text>
        <Text textAlign="center" color={neutral.white.value}>
          {subtitle}
        </Text>
        <Button size="small" label={primaryButton} onPress={() => openRegistration('Join')} />
        {topOffers.length > 0 ? (
          <Button
            size="small"
            variant="outlined"
            theme="white"
            label={secondaryButton}
            onPress={navigateToVouchersAndOffers}
            testID="vouchers-and-offers"
          />
        ) : null}
      </View>
      <RoundedView
        style={{ backgroundColor: flavours['off-white'].value, paddingBottom: 24 }}
        innerContainerStyle={{ paddingTop: 8 }}
      >
        {isLoading ? (
          <SectionPlaceholder height={164} />
        ) : (
          <ProgressCarousel
            testID="home-guest-offers-carousel"
            items={topOffers}
            fixedWidth={cardWidth}
            isShowAllButton
            onShowAllPress={navigateToVouchersAndOffers}
            renderItem={({ item }) => <Offer {...item} />}
          />
        )}
      </RoundedView>
    </View>
  )
}

const styles = StyleSheet.create({
  invitation: {
    width: '70%',
    maxWidth: 360,
    alignSelf: 'center',
    gap: spacing.lg,
    paddingTop: 32,
    paddingBottom: 16,
  },
  picture: { width: '100%', height: 56 },
})
