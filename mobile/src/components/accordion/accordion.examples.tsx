import { Text } from '../text/text'
import { Accordion, type AccordionItem } from './accordion'

const answer = (text: string) => () => <Text>{text}</Text>

const questions: AccordionItem[] = [
  {
    label: 'How do I change my next delivery?',
    renderContent: answer('Open My Pets, choose your plan and pick another date, up to the day before.'),
  },
  {
    label: 'Can I return opened food?',
    renderContent: answer('Yes, within 28 days, if your pet refuses it.'),
  },
  { label: 'Do you deliver on Sundays?', renderContent: answer('In most of the UK, yes.') },
]

const services: AccordionItem[] = [
  {
    label: 'Grooming salon',
    headerIconName: 'DogOutline',
    description: <Text variant="caption">Open until 6pm</Text>,
    retainSubtitleWhenExpanded: true,
    renderContent: answer('Full groom, bath and brush, nail clipping.'),
  },
  {
    label: 'Vet practice',
    headerIconName: 'HealthPlanOutline',
    description: <Text variant="caption">Closed now</Text>,
    renderContent: answer('Call ahead for an appointment.'),
  },
]

export default [
  {
    name: 'numbered, first open',
    element: (
      <Accordion
        openFirstItem
        data={questions.map((item, index) => ({ ...item, labelNumber: String(index + 1) }))}
      />
    ),
  },
  {
    name: 'several open, icons and subtitles',
    element: <Accordion isExpandMultiple openFirstItem data={services} />,
  },
]
