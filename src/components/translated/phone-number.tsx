/*
 * Gives the library's phone number a translated label for calling, with the number filled in;
 * callers can't replace it.
 */
import { useTranslation } from '@/i18n/use-translation'
import { PhoneNumber as Base, type PhoneNumberProps } from 'pellory'

export function PhoneNumber(props: Omit<PhoneNumberProps, 'translationStrings'>) {
  const { t } = useTranslation()
  const { phoneNumber } = props
  const words = { callAccessibilityLabel: t('StoreFinder.A11y.callThisStore', { phoneNumber }) }
  return <Base {...props} translationStrings={words} />
}
