import { Fragment, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { colours, Icon, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

import { AdditionalDetails } from './additional-details'
import { formatDate } from './dates'
import { buildTrackingOrderData } from './parcels'
import { SeparatorView } from './separator-view'
import { TrackingView } from './tracking-view'

type OrderHistoryTileProps = WithLists<CustomerOrder> & {
  /** Adds the control that opens the details. */
  enableExpansion?: boolean
}

const styles = StyleSheet.create({
  tile: {
    backgroundColor: colours.neutral.white.value,
    borderWidth: 1,
    borderColor: colours.neutral.smoke.value,
    borderRadius: 4,
    overflow: 'hidden',
  },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minHeight: 48,
  },
})

/** One order, parcel by parcel. */
export function OrderHistoryTile({ enableExpansion = false, ...order }: OrderHistoryTileProps) {
  const { t } = useTranslation()
  const [showExtended, setShowExtended] = useState(false)
  const parcels = buildTrackingOrderData(order)
  const { storeId } = order
  const showStoreDetailsSheet = () => {
    if (storeId) openSheet('store-details-sheet', { payload: { storeId } })
  }
  const fact = (text: string, value: string, testID?: string) => (
    <Text variant="caption">
      {t(`Orders.orderHistoryTile.${text}`)}{' '}
      <Text variant="caption" bold testID={testID}>
        {value}
      </Text>
    </Text>
  )
  return (
    <View style={styles.tile} testID="order-history-tile">
      {parcels.map((parcel, index) => (
        <Fragment key={parcel.trackingId ?? index}>
          <View testID="order-history-tracking-view">
            <TrackingView
              {...parcel}
              currentParcel={index + 1}
              totalParcels={parcels.length}
              showExtended={showExtended}
              showStoreDetailsSheet={storeId ? showStoreDetailsSheet : undefined}
            />
          </View>
          {index < parcels.length - 1 ? <SeparatorView /> : null}
        </Fragment>
      ))}
      <View paddingHorizontal="lg" paddingBottom="lg" gap="xxs">
        {fact('orderNumber', order.orderId)}
        {fact('orderDate', formatDate(order.orderDate), 'order-date')}
      </View>
      {showExtended ? <AdditionalDetails {...order} /> : null}
      {enableExpansion ? (
        <View bgColor={colours.neutral.snow.value}>
          <SeparatorView />
          <Pressable
            accessibilityRole="button"
            aria-expanded={showExtended}
            onPress={() => setShowExtended((before) => !before)}
            style={({ pressed }) => [styles.toggle, pressed && { opacity: 0.6 }]}
          >
            <Text variant="caption" bold>
              {t(`Orders.orderHistoryTile.${showExtended ? 'hideDetails' : 'moreDetails'}`)}
            </Text>
            <Icon name={showExtended ? 'ChevronUpOutline' : 'ChevronDownOutline'} width={20} height={20} />
          </Pressable>
        </View>
      ) : null}
    </View>
  )
}
