import { Image, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

export function NoVouchersPicture({ width, height }: { width: number; height: number }) {
  const { t } = useTranslation()
  return (
    <Image
      source={{ uri: `${config.CDN_BASE_URL}images/no-vouchers-illustration.png` }}
      contentFit="contain"
      alt={t('VouchersAndOffers.A11y.vouchers')}
      style={{ width, height }}
    />
  )
}

export function VouchersEmpty() {
  const { t } = useTranslation()
  return (
    <View center padding="xxl" gap="lg">
      <NoVouchersPicture width={254} height={257} />
      <Text variant="subheading" bold textAlign="center">
        {t('VouchersAndOffers.vouchers.noVouchersHeading')}
      </Text>
      <Text textAlign="center">{t('VouchersAndOffers.vouchers.noVouchersText')}</Text>
    </View>
  )
}
