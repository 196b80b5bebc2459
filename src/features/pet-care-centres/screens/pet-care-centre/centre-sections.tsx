import type { PetCareCentreDetails } from '@/api/contract/pet-care-centres'
import { Icon, type AccordionItem, type IconName } from '@/components/design-system'
import { AccordionSubtitle } from '@/features/pet-care-centres/components/centre-details/accordion-subtitle'
import {
  TovenwickDetails,
  TovenwickGroomingDetails,
  VeltanoDetails,
} from '@/features/pet-care-centres/components/centre-details/part-details'
import { i18n } from '@/i18n/i18n'

const section = (label: string, logo: IconName, width: number) => ({
  label,
  // The line beneath is drawn close, as under words.
  iconHeader: (
    <Icon name={logo} width={width} height={40} accessibilityLabel={label} style={{ marginBottom: 8 }} />
  ),
  retainSubtitleWhenExpanded: true,
})

/** A section for each part of a centre that has something to tell. */
export const centreSections = ({ retail, veltano, clipwell }: PetCareCentreDetails): AccordionItem[] => {
  const sections: AccordionItem[] = []
  if (retail && (retail.contactNumber || retail.openingTimes || retail.eventsUrl))
    sections.push({
      ...section(i18n.t('PetCareCentre.accordion.keys.tovenwick'), 'TovenwickLogoStacked', 60),
      ...(retail.openingTimes?.length && {
        description: <AccordionSubtitle openingTimes={retail.openingTimes} />,
      }),
      renderContent: () => <TovenwickDetails store={retail} />,
    })
  if (veltano?.openingTimes)
    sections.push({
      ...section(i18n.t('PetCareCentre.accordion.keys.veltano'), 'VeltanoLogoDarkHorizontal', 120),
      description: <AccordionSubtitle openingTimes={veltano.openingTimes} is24Hr={veltano.is24Hr} />,
      renderContent: () => <VeltanoDetails practice={veltano} />,
    })
  if (clipwell?.openingTimes)
    sections.push({
      ...section(i18n.t('PetCareCentre.accordion.keys.tovenwickGrooming'), 'TovenwickGrooming', 60),
      description: <AccordionSubtitle openingTimes={clipwell.openingTimes} />,
      renderContent: () => <TovenwickGroomingDetails salon={clipwell} />,
    })
  return sections
}
