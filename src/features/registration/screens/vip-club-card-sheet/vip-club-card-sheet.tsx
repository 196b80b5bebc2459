import { ScrollView, StyleSheet } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Button, colours, Image, RemoteSvg, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { AddToWallet } from './subcomponents/add-to-wallet'
import { useVipClubCardSheet } from './use-vip-club-card-sheet'

/** A member's card, to be scanned at the till. */
export function VipClubCardSheet() {
  const { t } = useTranslation()
  const { id, barcodeURI, customerData, imageUri, handleViewMyVouchers } = useVipClubCardSheet()
  const { firstName = '', lastName = '', vipNumber = '' } = customerData ?? {}
  return (
    <BottomSheet
      id={id}
      backgroundColor={colours.brand.dark.value}
      header={{
        title: t('YourVipClubCardSheet.title'),
        color: colours.neutral.white.value,
        fontWeight: 'bold',
        style: { borderBottomWidth: 0 },
      }}
    >
      <ScrollView
        contentContainerStyle={{ alignItems: 'center', gap: spacing.xxl, paddingTop: 30, paddingBottom: 32 }}
      >
        <View alignItems="center">
          <View
            center
            width={266}
            height={184}
            overflow="hidden"
            accessible
            accessibilityRole="image"
            accessibilityLabel="Tovenwick club logo"
            // The card has the sheet's own colour.
            style={styles.card}
          >
            <RemoteSvg uri={imageUri} size={266} />
          </View>
          <View
            center
            width={300}
            height={188}
            borderRadius={16}
            bgColor={colours.neutral.white.value}
            gap="xxs"
            style={{ marginTop: -30, boxShadow: '0 8px 24px rgba(0, 0, 0, 0.32)' }}
          >
            <Image
              source={{ uri: barcodeURI }}
              alt={`Barcode, ${vipNumber}`}
              // Wider bars are read more easily.
              contentFit="fill"
              testID="your-vip-club-card-barcode"
              style={{ width: 268, height: 116 }}
            />
            <Text variant="legal" bold numberOfLines={1}>
              {`${firstName} ${lastName}`}
            </Text>
            <Text variant="legal">{`Card number: ${vipNumber}`}</Text>
          </View>
        </View>
        <AddToWallet />
        <Button label={t('YourVipClubCardSheet.button')} fullWidth={false} onPress={handleViewMyVouchers} />
      </ScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colours.neutral.silver.value,
  },
})
