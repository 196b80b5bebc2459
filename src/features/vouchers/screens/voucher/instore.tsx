import { useWindowDimensions } from 'react-native'

import type { VoucherDetails } from '@/api/contract/discounts'
import { Image, Text, View } from '@/components/design-system'
import { YourVipClubCard } from '@/features/customer/components/your-vip-club-card/your-vip-club-card'
import { useTranslation } from '@/i18n/use-translation'

const widestCode = 480

/** What the till needs to see: the voucher's barcode, then the club card's. */
export function Instore({ details }: { details: VoucherDetails }) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const { content, source } = details.discountBarcodeDetails ?? {}
  return (
    <View centerH gap="lg">
      {content || source ? (
        <>
          <Text variant="subheading" bold textAlign="center">
            {t('Voucher.instore.step1')}
          </Text>
          {content ? (
            <Image
              source={{ uri: `data:image/png;base64,${content}` }}
              alt={source}
              testID="instore-voucher-barcode"
              style={{ width: Math.min(0.95 * width, widestCode), height: 112 }}
            />
          ) : null}
          <Text variant="legal" light>
            {source}
          </Text>
        </>
      ) : null}
      <Text variant="subheading" bold textAlign="center">
        {t('Voucher.instore.step2')}
      </Text>
      <YourVipClubCard vipBarcode={details.tovenwickClubBarcodeDetails} />
    </View>
  )
}
