/*
 * Shows a thin line with the regulatory heading and terms below it, both centred in the small
 * legal style. It takes no props, so the text is the same wherever it is placed.
 */
import { colours, Text, View } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

/** Who provides the cover, under which supervision. */
export function RegulatoryText() {
  const { t } = useTranslation()
  return (
    <Band gap={8}>
      <View height={1} bgColor={colours.neutral.smoke.value} />
      <Text variant="legal" bold textAlign="center">
        {t('PetPlan.ContactUs.termsHeader')}
      </Text>
      <Text variant="legal" textAlign="center">
        {t('PetPlan.ContactUs.terms')}
      </Text>
    </Band>
  )
}
