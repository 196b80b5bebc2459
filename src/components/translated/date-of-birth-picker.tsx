/*
 * Gives the library's date picker a translated accessibility label; the later spread of `props`
 * lets a caller's words replace it.
 */
import { useTranslation } from '@/i18n/use-translation'
import { DateOfBirthPicker as Base, type DateOfBirthPickerProps } from 'pellory'

import type { Translated } from './translated'

export function DateOfBirthPicker(props: Translated<DateOfBirthPickerProps>) {
  const { t } = useTranslation()
  return (
    <Base translationStrings={{ accessibilityLabel: t('PetProfiles.a11y.dateOfBirthPicker') }} {...props} />
  )
}
