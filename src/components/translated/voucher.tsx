import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'
import { Voucher as Base, type VoucherProps } from 'pellory'

export function Voucher(props: Omit<VoucherProps, 'translationStrings' | 'defaultImage'>) {
  const { t } = useTranslation()
  return (
    <Base
      {...props}
      defaultImage={`${config.CDN_BASE_URL}images/gifthand.png`}
      translationStrings={{ termsAndConditions: t('Voucher.termsAndConditions') }}
    />
  )
}
