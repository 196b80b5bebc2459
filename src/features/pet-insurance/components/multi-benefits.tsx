/*
 * Shows a heading and a carousel of cards on the benefits of insuring several pets. Each pair in
 * the table becomes one card with a picture, its alternative text and a rich text. The band has no
 * padding of its own, so the heading brings its own 16 at the sides.
 */
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import { CardCarousel } from './card-carousel'
import { RichHeading, RichText } from './rich-text'

/**
 * Each key serves two texts: discount is the card's text and discountAlt describes its picture. A
 * new benefit needs both.
 */
const benefits = [
  ['discount', 'benefit-wallet.png'],
  ['choosePolicy', 'benefit-hand-and-heart.png'],
  ['informationTogether', 'benefit-phone.png'],
  ['onePayment', 'benefit-calendar.png'],
] as const

/** What speaks for insuring all pets at once. */
export function MultiBenefits() {
  const { t } = useTranslation()
  return (
    <Band noPadding>
      <RichHeading i18nKey="PetPlan.MultiBenefits.title" style={{ paddingHorizontal: 16 }} />
      <CardCarousel
        cards={benefits.map(([key, picture]) => ({
          picture,
          alt: t(`PetPlan.MultiBenefits.${key}Alt`),
          text: (
            <RichText
              i18nKey={`PetPlan.MultiBenefits.${key}`}
              variant="subheading"
              medium
              textAlign="center"
            />
          ),
        }))}
      />
    </Band>
  )
}
