import type { VoucherDetails } from '@/api/contract/discounts'
import { Text, TextLink, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'

const openStandardTerms = () => {
  const payload = { docType: 'Terms and Conditions', pageAnchor: 'promotions-vouchers-competitions' } as const
  openSheet('legal-doc-webview-sheet', { payload })
}

/** The voucher's own terms, and the way to those of all vouchers. */
export function VoucherTerms({ details, tab }: { details: VoucherDetails; tab: string }) {
  const { t } = useTranslation()
  const { termsAndConditions, isValidInStore, isValidOnline, validUntil } = details
  return (
    <View gap="sm">
      {termsAndConditions ? (
        <>
          <Text bold accessibilityRole="header">
            {t('Voucher.termsAndConditions')}
          </Text>
          <HTMLText text={termsAndConditions} />
        </>
      ) : null}
      {tab === 'instore' && isValidInStore ? <Text>{t('Voucher.availableInStore')}</Text> : null}
      {tab === 'online' && isValidOnline ? <Text>{t('Voucher.availableOnline')}</Text> : null}
      <Text testID="voucher-valid-until">{validUntil}</Text>
      <TextLink testID="voucher-standard-terms" onPress={openStandardTerms}>
        {t('Voucher.viewStandard')}
      </TextLink>
    </View>
  )
}
