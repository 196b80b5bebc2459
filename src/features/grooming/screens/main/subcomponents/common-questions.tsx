import { Button, colours } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

const questions = ['howOften', 'howLong', 'isNailClip', 'canIStay', 'myDog'] as const
const text = 'Grooming.FaqContent.CommonQuestions'

export function CommonQuestions() {
  const { t } = useTranslation()
  const open = useOpen()
  return (
    <Band colour={colours.flavours['off-white'].value}>
      <Heading>{t(`${text}.title`)}</Heading>
      <QuestionsAccordion
        accordionData={questions.map((question) => ({
          title: t(`${text}.${question}Title`),
          content: { bodyText: t(`${text}.${question}Content`) },
        }))}
      />
      <Button
        label={t('Grooming.FaqContent.faqCTA')}
        fullWidth={false}
        style={{ alignSelf: 'center' }}
        onPress={() => open('FAQs')}
      />
    </Band>
  )
}
