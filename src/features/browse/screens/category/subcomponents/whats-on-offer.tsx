import type { WhatsOnCardPage } from '@/api/contract/content'
import { columnWidths, Text, View } from '@/components/design-system'
import { OfferCard } from '@/features/browse/components/offer-card/offer-card'

type WhatsOnOfferProps = { block: NonNullable<WhatsOnCardPage['imageCardBlocks']>[number] }

export const WhatsOnOffer = ({
  block: { title, mobileImageOne, pathOne, mobileImageTwo, pathTwo },
}: WhatsOnOfferProps) => (
  <View
    width="100%"
    maxWidth={columnWidths.shop}
    alignSelf="center"
    paddingHorizontal="lg"
    paddingBottom="mega"
    style={{ gap: 16 }}
    testID="whats-on-offer-block"
  >
    <Text type="brand" variant="heading_3" accessibilityRole="header">
      {title}
    </Text>
    <View row wrap style={{ gap: 16 }}>
      {mobileImageOne ? <OfferCard image={mobileImageOne} path={pathOne} /> : null}
      {mobileImageTwo ? <OfferCard image={mobileImageTwo} path={pathTwo} /> : null}
    </View>
  </View>
)
