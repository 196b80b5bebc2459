import { useState } from 'react'

import { Button, colours, Text } from '@/components/design-system'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { ChooseInsurer } from '@/features/pet-insurance/components/choose-insurer'
import { ContactFooter } from '@/features/pet-insurance/components/contact-footer'
import type { InsuranceProvider } from '@/features/pet-insurance/components/insurer-radio-tiles'
import { RegulatoryText } from '@/features/pet-insurance/components/regulatory-text'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { LINK_TO_PETPLAN_CUSTOMERS } from '@/platform/config/insurance-links'

import { ClaimHelp, DiscussPolicy, PolicyWording } from './policy-help'

/** What those who are insured already may need. */
export function Policy() {
  const { t } = useTranslation()
  const [insuranceProvider, onInsurerChange] = useState<InsuranceProvider>('petplan')
  const accordion = 'PetPlan.PolicyContent.accordion'
  return (
    <InfoPage testID="pet-plan-policy">
      <ChooseInsurer
        title={t('PetPlan.PolicyContent.header')}
        insuranceProvider={insuranceProvider}
        onInsurerChange={onInsurerChange}
      />
      {insuranceProvider === 'petplan' ? (
        <Band centred>
          <Text textAlign="center">{t('PetPlan.PolicyContent.visitPage')}</Text>
          <Button
            label={t('PetPlan.PolicyContent.ctaVisitMyPetplan')}
            size="small"
            fullWidth={false}
            onPress={() => openPage(LINK_TO_PETPLAN_CUSTOMERS)}
          />
        </Band>
      ) : (
        <>
          <Band>
            <QuestionsAccordion
              labelNumbered={false}
              headerStyle={{ backgroundColor: colours.flavours['off-white'].value }}
              accordionData={[
                { title: t(`${accordion}.claim`), content: { customElement: <ClaimHelp /> } },
                { title: t(`${accordion}.discuss`), content: { customElement: <DiscussPolicy /> } },
                { title: t(`${accordion}.wording`), content: { customElement: <PolicyWording /> } },
              ]}
            />
          </Band>
          <ContactFooter title={t('PetPlan.PolicyContent.footer')} />
        </>
      )}
      <RegulatoryText />
    </InfoPage>
  )
}
