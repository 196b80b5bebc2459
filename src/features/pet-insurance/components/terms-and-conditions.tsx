/*
 * Shows the terms as one centred paragraph made of three texts, the middle one being a link that
 * opens the insurer's full terms. The link is nested in the outer text, so it runs on within the
 * sentence.
 */
import { Text, TextLink } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { LINK_TO_PETPLAN_TERMS } from '@/platform/config/insurance-links'

/** The insurer's small print, with a way to the whole of it. */
export function TermsAndConditions() {
  const { t } = useTranslation()
  return (
    <Band>
      <Text variant="legal" textAlign="center">
        {t('PetPlan.Terms.discountInfo')}
        <TextLink variant="legal" onPress={() => openPage(LINK_TO_PETPLAN_TERMS)}>
          {t('PetPlan.Terms.link')}
        </TextLink>
        {t('PetPlan.Terms.productTerms')}
      </Text>
    </Band>
  )
}
