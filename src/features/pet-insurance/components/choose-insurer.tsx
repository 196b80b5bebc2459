import { ContentHeader, Text } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import { insurerLogo } from '../insurance-picture'
import { InsurerRadioTiles, type InsuranceProvider } from './insurer-radio-tiles'

type ChooseInsurerProps = {
  title: string
  insuranceProvider: InsuranceProvider
  onInsurerChange: (insurer: InsuranceProvider) => void
}

/** Opens a page whose content depends on who holds the policy. */
export function ChooseInsurer({ title, ...choice }: ChooseInsurerProps) {
  const { t } = useTranslation()
  return (
    <>
      <ContentHeader title={title} imgUrl={insurerLogo} accessibilityLabel={t('PetPlan.petPlanAlt')} />
      <Band>
        <Text textAlign="center">{t('PetPlan.ContactUs.explanation')}</Text>
        <InsurerRadioTiles {...choice} />
      </Band>
    </>
  )
}
