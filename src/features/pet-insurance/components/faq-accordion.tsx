import { Button, colours } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { PetPlanPage } from '@/navigation/routes'

import type { BlockProps } from '../block'
import { questionsOf } from '../questions-of'

/** The pet's name in the title, and the questions by their texts. */
const sets: Record<PetPlanPage, [pet: string, questions: string[]]> = {
  DOG: ['Dog', ['Dog.howMakeClaim', 'Dog.whatDoesCovered', 'Dog.whatAreBenefits', 'Dog.howCanPremium']],
  PUPPY: [
    'Puppy',
    ['Puppy.whatDoesCovered', 'Puppy.whatAreBenefits', 'Puppy.whatIsntCovered', 'Puppy.howDoVaccinations'],
  ],
  CAT: [
    'Cat',
    ['Rabbit.canIInsureMore', 'Rabbit.howMakeClaim', 'Cat.whatDoesCovered', 'Cat.whatAreBenefits'],
  ],
  KITTEN: [
    'Kitten',
    [
      'Kitten.whatDoesCovered',
      'Kitten.whatAreBenefits',
      'Kitten.whatIsntCovered',
      'Kitten.howDoVaccinations',
    ],
  ],
  RABBIT: [
    'Rabbit',
    ['Rabbit.canIInsureMore', 'Rabbit.howMakeClaim', 'Rabbit.whatDoesCovered', 'Rabbit.howCanExcess'],
  ],
  MULTI: [
    'Multi-pet',
    ['Multi.howDoIBuy', 'Multi.whatDoesCovered', 'Multi.whatAreBenefits', 'Multi.howMakeClaim'],
  ],
}
const general = ['whyChoosePetPlan', 'cost', 'coveredForLife', 'benefits']

/** The commonest questions of a page, and the way to the others. */
export function FAQAccordion({ currentPage }: BlockProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const [pet, questions] = (currentPage && sets[currentPage]) || [undefined, general]
  return (
    <Band colour={colours.flavours['off-white'].value}>
      <Heading textAlign="center">
        {pet ? t('PetPlan.FaqContent.screenTitles', { pet }) : t('PetPlan.FaqContent.faqTitleForAllPets')}
      </Heading>
      <QuestionsAccordion accordionData={questionsOf(t, questions)} />
      <Button
        label={t('Grooming.FaqContent.faqCTA')}
        variant="outlined"
        theme="black"
        fullWidth={false}
        style={{ alignSelf: 'center' }}
        onPress={() => open('Faq')}
      />
    </Band>
  )
}
