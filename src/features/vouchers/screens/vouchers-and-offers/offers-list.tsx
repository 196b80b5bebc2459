import { Offer, Text } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { useGetTopOffersCarouselContentQuery } from '@/features/content/content-api'
import { useTranslation } from '@/i18n/use-translation'

import { TicketList } from './ticket-list'

export function OffersList() {
  const { t } = useTranslation()
  const { data = [], isFetching, isError, refetch } = useGetTopOffersCarouselContentQuery()
  return (
    <TicketList
      testID="offers"
      isLoading={isFetching && data.length === 0}
      items={data}
      count={{ text: 'VouchersAndOffers.offers.availableOffers', noun: 'offer' }}
      renderItem={(offer) => (
        <Offer key={`${offer.discountDescription} ${offer.discountTarget}`} {...offer} />
      )}
      whenEmpty={
        isError ? (
          <LoadingFailed onRetry={() => void refetch()} />
        ) : (
          <Text textAlign="center" style={{ padding: 32 }}>
            {t('VouchersAndOffers.offers.noOffers')}
          </Text>
        )
      }
    />
  )
}
