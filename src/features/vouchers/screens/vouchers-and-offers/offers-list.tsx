import { Offer, Text } from '@/components/design-system'
import { useGetTopOffersCarouselContentQuery } from '@/features/content/content-api'
import { useTranslation } from '@/i18n/use-translation'

import { TicketList } from './ticket-list'

export function OffersList() {
  const { t } = useTranslation()
  const { data = [], isLoading } = useGetTopOffersCarouselContentQuery()
  return (
    <TicketList
      testID="offers"
      isLoading={isLoading}
      items={data}
      count={{ text: 'VouchersAndOffers.offers.availableOffers', noun: 'offer' }}
      renderItem={(offer) => (
        <Offer key={`${offer.discountDescription} ${offer.discountTarget}`} {...offer} />
      )}
      whenEmpty={
        <Text textAlign="center" style={{ padding: 32 }}>
          {t('VouchersAndOffers.offers.noOffers')}
        </Text>
      }
    />
  )
}
