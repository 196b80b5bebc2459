/*
 * Presents the insurer with a heading, a short text and a button for a quote, followed by a
 * carousel of its benefits. The padding sits on the inner view rather than on the band, so it does
 * not narrow the carousel.
 */
import { Text, View } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import { CardCarousel } from './card-carousel'
import { GetQuoteButton } from './get-quote-button'
import { RichHeading } from './rich-text'

/**
 * The key names the card's text, and with Alt added the description of its picture, so vetPay
 * needs vetPay and vetPayAlt.
 */
const benefits = [
  ['cover', 'pawprint-heart.svg'],
  ['vetPay', 'vet.svg'],
  ['penalty', 'pound-sign.svg'],
  ['settledClaims', 'calendar.svg'],
  ['coverOngoing', 'dog-timer.svg'],
] as const

/** The insurer, and what is good about it. */
export function PetplanCover() {
  const { t } = useTranslation()
  return (
    <Band noPadding>
      <View centerH column="page" paddingHorizontal="lg" gap="xl">
        <RichHeading i18nKey="PetPlan.coverFromPetPlan" />
        <Text variant="subheading" medium textAlign="center">
          {t('PetPlan.petPlanCover')}
        </Text>
        <GetQuoteButton alignSelf="center" />
      </View>
      <CardCarousel
        cards={benefits.map(([key, picture]) => ({
          picture,
          alt: t(`PetPlan.insuranceBenefits.${key}Alt`),
          text: (
            <Text variant="subheading" medium textAlign="center">
              {t(`PetPlan.insuranceBenefits.${key}`)}
            </Text>
          ),
        }))}
      />
    </Band>
  )
}
