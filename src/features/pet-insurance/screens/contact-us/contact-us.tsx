/*
 * Shows how to reach an insurer: a choice between two at the top, then telephone numbers, postal
 * address and opening hours, and the regulatory text at the end. The choice is the screen's only
 * state, and it selects one entry from a table of contacts. Changing it swaps the first section's
 * label, the numbers and the address, while the hours stay the same.
 */
import { useState } from 'react'

import { colours, InfoSection, PhoneNumber, Text, View } from '@/components/design-system'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { ChooseInsurer } from '@/features/pet-insurance/components/choose-insurer'
import type { InsuranceProvider } from '@/features/pet-insurance/components/insurer-radio-tiles'
import { RegulatoryText } from '@/features/pet-insurance/components/regulatory-text'
import { useTranslation } from '@/i18n/use-translation'
import {
  PETPLAN_ADDRESS,
  PETPLAN_BUY_PHONE_NUMBER,
  PETPLAN_RENEW_PHONE_NUMBER,
  PHONE_NUMBER_PETPLAN,
  TOVENWICK_INSURANCE_ADDRESS,
} from '@/platform/config/insurance-links'

/**
 * Shown for both insurers. The line break puts the weekend on a line of its own.
 */
const hours = 'Monday-Friday: 8am-6pm\nSaturday-Sunday: Closed'

/**
 * Keyed by the insurer's id, so each value of InsuranceProvider needs an entry. The label and the
 * first part of each phone pair are keys under PetPlan.ContactUs, and as const keeps them as exact
 * strings. That first part also identifies the row, so it must not occur twice for one insurer.
 */
const contacts = {
  petplan: {
    label: 'contact',
    phones: [
      ['buy', PETPLAN_BUY_PHONE_NUMBER],
      ['renew', PETPLAN_RENEW_PHONE_NUMBER],
      ['enquiries', PHONE_NUMBER_PETPLAN],
    ],
    address: PETPLAN_ADDRESS,
  },
  tovenwick: {
    label: 'queries',
    phones: [['forAnyQueries', PHONE_NUMBER_PETPLAN]],
    address: TOVENWICK_INSURANCE_ADDRESS,
  },
} as const

/** How to reach the insurer that holds the policy. */
export function ContactUs() {
  const { t } = useTranslation()
  // Held here rather than in ChooseInsurer, because the sections below depend on it as well.
  const [insuranceProvider, onInsurerChange] = useState<InsuranceProvider>('petplan')
  const { label, phones, address } = contacts[insuranceProvider]
  // Spread into all three sections, which gives them the same background.
  const section = { backgroundColor: colours.flavours['off-white'].value }
  return (
    <InfoPage testID="pet-plan-contact-us">
      <ChooseInsurer
        title={t('PetPlan.ContactUs.header')}
        insuranceProvider={insuranceProvider}
        onInsurerChange={onInsurerChange}
      />
      <Band>
        <InfoSection {...section} icon="CallOutline" label={t(`PetPlan.ContactUs.${label}`)}>
          <View padding="lg" gap="md">
            {phones.map(([reason, phoneNumber]) => (
              <View key={reason} alignItems="flex-start">
                <Text bold>{t(`PetPlan.ContactUs.${reason}`)}</Text>
                <PhoneNumber phoneNumber={phoneNumber} variant="caption" underline />
              </View>
            ))}
          </View>
        </InfoSection>
        <InfoSection {...section} icon="LocationPinOutline" label={t('PetPlan.ContactUs.postalAddress')}>
          <Text style={{ padding: 16 }}>{address}</Text>
        </InfoSection>
        <InfoSection {...section} icon="ClockOutline" label={t('PetPlan.ContactUs.openingHours')}>
          <Text style={{ padding: 16 }}>{hours}</Text>
        </InfoSection>
      </Band>
      <RegulatoryText />
    </InfoPage>
  )
}
