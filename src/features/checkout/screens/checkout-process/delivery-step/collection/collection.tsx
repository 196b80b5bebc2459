import { AnimatedView, animationStyles, Button, Stack } from '@/components/design-system'
import { ClickAndCollect } from '@/features/checkout/components/click-and-collect/click-and-collect'
import { PersonalDetailsForm } from '@/features/registration/components/personal-details-form/personal-details-form'

import { useCollection } from './use-collection'

type CollectionProps = { products: { productId: string; quantity: number }[]; basketTotal: number }

/** Finds a store to collect from and, once there is one, asks who comes. */
export function Collection(order: CollectionProps) {
  const { t, selectedStore, handleSelectStore, control, ...collection } = useCollection()
  return (
    <Stack spacing="xxl" testID="click-and-collect-container">
      <ClickAndCollect
        {...order}
        displayFindAStoreTitle
        storesSelectable
        canShowStockIndicator
        preselectedStore={selectedStore}
        onSelectStore={handleSelectStore}
      />
      {selectedStore ? (
        <AnimatedView {...animationStyles.fadeIn}>
          <Stack spacing="xl" testID="delivery-personal-details-container">
            <PersonalDetailsForm control={control} showHeaderText />
            <Button
              label={t('Delivery.continueToPayment')}
              testID="click-and-collect-continue-to-payment-cta"
              disabled={!collection.isButtonEnabled}
              loading={collection.isLoading}
              onPress={() => void collection.submitForm()}
            />
          </Stack>
        </AnimatedView>
      ) : null}
    </Stack>
  )
}
