/*
 * Opens the pet insurance page with room for the stamp, followed by an introduction picked by
 * currentPage. Kittens, puppies and several pets get a band with their own text. Without a page
 * the general introduction stands there instead. The pages for dogs, cats and rabbits get the room
 * alone.
 */
import { Icon, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import type { BlockProps } from '../block'

/** The room that the hero's stamp hangs into. */
export const StampRoom = () => <View height={90} />

/**
 * Pages with an introduction of their own, each mapped to its part of the text key: KITTEN leads
 * to PetPlan.Intro.kitten.subheading.
 */
const introduced = { KITTEN: 'kitten', PUPPY: 'puppy', MULTI: 'multi' } as const

function FirstPageContent() {
  const { t } = useTranslation()
  return (
    <Band>
      <Text variant="subheading" bold>
        {t('PetPlan.homeTopContent.title')}
      </Text>
      {(['claims', 'noCharge'] as const).map((item) => (
        <View key={item} row centerV gap="md">
          <Icon name="TickFill" width={16} height={16} />
          <Text style={{ flexShrink: 1 }}>{t(`PetPlan.homeTopContent.items.${item}`)}</Text>
        </View>
      ))}
      <Heading textAlign="center" style={{ marginTop: 24 }}>
        {t('PetPlan.insureYourPet')}
      </Heading>
      <Text variant="subheading" medium textAlign="center">
        {t('PetPlan.petPlanDescription')}
      </Text>
    </Band>
  )
}

/** What the page is about, in a sentence or two. */
export function IntroText({ currentPage }: BlockProps) {
  const { t } = useTranslation()
  // The cast lets a page outside the table, or none, be looked up; the type then admits undefined,
  // so DOG yields no band.
  const pet = introduced[currentPage as keyof typeof introduced] as
    (typeof introduced)[keyof typeof introduced] | undefined
  return (
    <>
      <StampRoom />
      {pet ? (
        <Band centred gap={8}>
          {pet === 'multi' ? <Text bold>{t('PetPlan.Intro.multi.heading')}</Text> : null}
          <Text textAlign="center">{t(`PetPlan.Intro.${pet}.subheading`)}</Text>
        </Band>
      ) : null}
      {currentPage ? null : <FirstPageContent />}
    </>
  )
}
