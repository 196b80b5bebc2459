import type { WhatsOnCardPage } from '@/api/contract/content'
import { Text, View } from '@/components/design-system'
import { OfferCard } from '@/features/browse/components/offer-card/offer-card'

type WhatsOnOfferProps = { block: NonNullable<WhatsOnCardPage['imageCardBlocks']>[number] }

export const WhatsOnOffer = ({
  block: { title, mobileImageOne, pathOne, mobileImageTwo, pathTwo },
}: WhatsOnOfferProps) => (
  <View column="shop" paddingHorizontal="lg" paddingBottom="mega" gap="lg" testID="whats-on-offer-block">
    <Text type="brand" variant="heading_3" accessibilityRole="header">
      {title}
    </Text>
    <View row wrap gap="lg">
      {mobileImageOne ? <OfferCard image={mobileImageOne} path={pathOne} /> : null}
      {mobileImageTwo ? <OfferCard image={mobileImageTwo} path={pathTwo} /> : null}
    </View>
  </View>
)
