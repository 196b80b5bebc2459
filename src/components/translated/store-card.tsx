/*
 * Gives the library's store card its translated words and, where the platform has maps, the
 * component that draws one. Both are set after `props` and left out of the type, so callers can't
 * supply their own.
 */
import { useTranslation } from '@/i18n/use-translation'
import { hasMaps } from '@/platform/map'
import { StoreCard as Base, type StoreCardProps } from 'pellory'

import { StoreCardMapView } from './store-card-map-view'

export function StoreCard(props: Omit<StoreCardProps, 'translationStrings' | 'MapViewComponent'>) {
  const { t } = useTranslation()
  const { missingItems, phoneNumber } = props
  // The card gets the wordings for one missing item and for several. Only the latter takes a
  // count, which is 0 when `missingItems` is absent.
  const words = {
    // The number that the press dials.
    callAccessibilityLabel: t('StoreFinder.A11y.callThisStore', { phoneNumber }),
    preferredPetCareCentre: t('Delivery.preferredPetCareCentre'),
    whatToExpectSectionTitle: t('Delivery.whatToExpectSectionTitle'),
    whatToExpectSectionBody: t('Delivery.whatToExpectSectionBody'),
    outOfStockTitle: t('Basket.Stock.outOfStockTitle'),
    clickAndCollectAvailableToday: t('Delivery.clickAndCollectAvailability.today'),
    clickAndCollectAvailableOther: t('Delivery.clickAndCollectAvailability.other'),
    rightIconText: t('Delivery.edit'),
    rightIconA11yText: t('Delivery.editA11yText'),
    clickAndCollectMissingItemsSingle: t('Delivery.clickAndCollectMissingItems.single'),
    clickAndCollectMissingItemsMulti: t('Delivery.clickAndCollectMissingItems.multiple', {
      itemNumber: missingItems?.length ?? 0,
    }),
  }
  // Without maps the card gets `undefined` in place of a component.
  const map = hasMaps ? StoreCardMapView : undefined
  return <Base {...props} MapViewComponent={map} translationStrings={words} />
}
