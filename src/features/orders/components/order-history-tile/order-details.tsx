import { StyleSheet } from 'react-native'

import { spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type OrderDetailsProps = {
  label: string
  deliveryDate: string
  /** The parcel's own date. */
  trackingDate?: string
  trackingCarrier?: string
  trackingId?: string
  parcelReference?: string
  collectionStore?: string
  onTrackOrderPress: () => void
  /** Missing when nobody knows which store it is. */
  showStoreDetailsSheet: (() => void) | undefined
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.xs },
  link: { paddingVertical: 4, maxWidth: '80%' },
})

/** When and how a parcel comes. */
export function OrderDetails({
  label,
  deliveryDate,
  trackingDate,
  trackingCarrier,
  trackingId,
  parcelReference,
  collectionStore,
  onTrackOrderPress,
  showStoreDetailsSheet,
}: OrderDetailsProps) {
  const { t } = useTranslation()
  const link = (text: string, onPress: (() => void) | undefined, testID: string) => (
    <Text
      variant="caption"
      bold
      underline={Boolean(onPress)}
      accessibilityRole={onPress && 'link'}
      onPress={onPress}
      testID={testID}
      style={styles.link}
    >
      {text}
    </Text>
  )
  return (
    <View paddingHorizontal="lg" paddingTop="md" gap="xxs">
      <View row justifyContent="space-between">
        <Text variant="caption" bold>
          {label}
        </Text>
        {parcelReference ? <Text variant="caption">{parcelReference}</Text> : null}
      </View>
      <Text type="brand" variant="heading_3" bold testID="order-details">
        {trackingDate ?? deliveryDate}
      </Text>
      {collectionStore ? (
        <View style={styles.row}>
          <Text variant="caption">{t('Orders.orderHistoryTile.collectionStore')}</Text>
          {link(collectionStore, showStoreDetailsSheet, 'order-details-store-button')}
        </View>
      ) : null}
      {trackingCarrier && trackingId ? (
        <>
          <View style={styles.row}>
            <Text variant="caption">{t('Orders.orderHistoryTile.trackingCarrier')}</Text>
            <Text variant="caption" bold>
              {trackingCarrier}
            </Text>
          </View>
          <View style={styles.row}>
            <Text variant="caption">{t('Orders.orderHistoryTile.trackingNumber')}</Text>
            {link(trackingId, onTrackOrderPress, 'order-details-tracking-link')}
          </View>
        </>
      ) : null}
    </View>
  )
}
