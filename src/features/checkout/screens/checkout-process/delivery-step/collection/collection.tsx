import { AnimatedView, animationStyles, Button, Stack } from '@/components/design-system'
import { Locked } from '@/components/locked/locked'
import { ClickAndCollect } from '@/features/checkout/components/click-and-collect/click-and-collect'
import { PersonalDetailsForm } from '@/features/customer/components/personal-details-form/personal-details-form'

import type { DeliverySending } from '../use-send-delivery'
import { useCollection } from './use-collection'
import type { Collector } from './use-collector'

type CollectionProps = {
  products: { productId: string; quantity: number }[]
  basketTotal: number
  collector: Collector
  sending: DeliverySending
}

/** Finds a store to collect from and, once there is one, asks who comes. */
export function Collection({ collector, sending, ...order }: CollectionProps) {
  const { t, selectedStore, isSending, ...collection } = useCollection(collector, sending)
  return (
    <Stack spacing="xxl" testID="click-and-collect-container">
      <Locked isLocked={isSending}>
        <ClickAndCollect
          {...order}
          displayFindAStoreTitle
          storesSelectable
          canShowStockIndicator
          preselectedStore={selectedStore}
          onSelectStore={collection.handleSelectStore}
        />
      </Locked>
      {selectedStore ? (
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack spacing="xl" testID="delivery-personal-details-container">
            <Locked isLocked={isSending}>
              <PersonalDetailsForm control={collection.control} showHeaderText />
            </Locked>
            <Button
              label={t('Delivery.continueToPayment')}
              testID="click-and-collect-continue-to-payment-cta"
              disabled={!collection.isButtonEnabled}
              loading={isSending}
              onPress={collection.submitForm}
            />
          </Stack>
        </AnimatedView>
      ) : null}
    </Stack>
  )
}
