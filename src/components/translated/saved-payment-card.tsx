/*
 * Gives the library's saved card its translated words, which callers can't replace, and fits those
 * of its action to `showRemove`.
 */
import { useTranslation } from '@/i18n/use-translation'
import { SavedPaymentCard as Base, type SavedPaymentCardProps } from 'pellory'

export function SavedPaymentCard<Card extends SavedPaymentCardProps['cardDetails']>(
  props: Omit<SavedPaymentCardProps<Card>, 'translationStrings'>,
) {
  const { t } = useTranslation()
  // Picks the seen and the spoken text together: with `showRemove` the keys end in `remove` and
  // `removeA11yText`, otherwise in `edit` and `editA11yText`.
  const action = props.showRemove ? 'remove' : 'edit'
  const words = {
    amexSecurityAdvice: t('SavedPaymentCard.amexSecurityAdvice'),
    default: t('SavedPaymentCard.default'),
    rightIconText: t(`SavedPaymentCard.${action}`),
    rightIconA11yText: t(`SavedPaymentCard.${action}A11yText`),
    expired: t('SavedPaymentCard.expired'),
    expires: t('SavedPaymentCard.expires'),
    saveAsDefault: t('SavedPaymentCard.saveAsDefault'),
    security: t('SavedPaymentCard.security'),
    securityAdvice: t('SavedPaymentCard.securityAdvice'),
  }
  return <Base {...props} translationStrings={words} />
}
