import { Button } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { LINK_TO_GROOMING_BOOKING } from '@/platform/config/links'

/** For the section's menu, which stands outside its pages. */
export function BookAppointmentButton() {
  const { t } = useTranslation()
  return (
    <Button
      label={t('Grooming.bookAppointment')}
      size="small"
      fullWidth={false}
      iconName="ArrowRightOutline"
      iconOnRight
      onPress={() => openPage(LINK_TO_GROOMING_BOOKING)}
    />
  )
}
