/*
 * Adds the translated words to the library's saved address; set after `props`, they win.
 */
import { useTranslation } from '@/i18n/use-translation'
import { SavedAddress as Base, type SavedAddressProps } from 'pellory'

/**
 * `Address` carries the caller's own address type through to the props.
 */
export function SavedAddress<Address extends SavedAddressProps['address']>(
  props: Omit<SavedAddressProps<Address>, 'translationStrings'>,
) {
  const { t } = useTranslation()
  const words = {
    default: t('Delivery.default'),
    rightIconText: t('Delivery.edit'),
    rightIconA11yText: t('Delivery.editA11yText'),
    saveAsDefault: t('Delivery.saveAsDefault'),
  }
  return <Base {...props} translationStrings={words} />
}
