import { useWindowDimensions } from 'react-native'

import { colours, Image, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import type { PetPlanPage } from '@/navigation/routes'

import type { BlockProps } from '../block'
import { insurancePicture, insurerLogo } from '../insurance-picture'
import { DiscountStamp } from './discount-stamp'
import { GetQuoteButton } from './get-quote-button'
import { RichText } from './rich-text'

type Look = { picture: string; alt: string; pet: 'pet' | 'kitten' | 'puppy'; petType?: string }

const looks: Record<PetPlanPage, Look> = {
  CAT: { picture: 'cat.png', alt: 'catAlt', pet: 'pet', petType: 'cats' },
  DOG: { picture: 'dog.png', alt: 'dogAlt', pet: 'pet', petType: 'dogs' },
  KITTEN: { picture: 'kitten.png', alt: 'kittenAlt', pet: 'kitten', petType: 'kittens' },
  MULTI: { picture: 'multi-pet.png', alt: 'multiAlt', pet: 'pet', petType: 'multiple pets' },
  PUPPY: { picture: 'puppy.png', alt: 'puppyAlt', pet: 'puppy', petType: 'puppies' },
  RABBIT: { picture: 'rabbit.png', alt: 'rabbitAlt', pet: 'pet', petType: 'rabbits' },
}
const first: Look = { picture: 'puppy-cat-no-bg.png', alt: 'catAndDogAlt', pet: 'pet' }

const widestPicture = 480
/** How far the stamp hangs over the picture's lower edge. */
const overhang = 66

/** Opens the first page and every plan page. */
export function HeroBanner({ currentPage }: BlockProps) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const side = Math.min(width, widestPicture)
  const { picture, alt, pet, petType } = (currentPage && looks[currentPage]) || first
  return (
    <View style={{ zIndex: 1 }}>
      <View center padding="sm" bgColor={colours.brand.dark.value}>
        <RichText
          i18nKey="PetPlan.callPetPlan"
          variant="subheading"
          medium
          textAlign="center"
          color={colours.neutral.white.value}
        />
      </View>
      <View bgColor={colours.flavours.beige.value}>
        <Image
          source={{ uri: insurerLogo }}
          contentFit="contain"
          alt={t('PetPlan.petPlanAlt')}
          style={{ position: 'absolute', top: 0, right: 0, width: 90, height: 50 }}
        />
        <View column="page" paddingHorizontal="lg" gap="lg" style={{ paddingTop: 60 }}>
          <RichText
            i18nKey="PetPlan.header"
            values={{ pet: t(`PetPlan.${pet}`) }}
            type="brand"
            variant="heading_3"
            accessibilityRole="header"
          />
          {petType ? (
            <Text bold accessibilityRole="header">
              {t('PetPlan.imageSubheader', { petType })}
            </Text>
          ) : null}
          <GetQuoteButton />
        </View>
        <View alignSelf="center" width={side} height={side}>
          <Image
            source={{ uri: insurancePicture(picture) }}
            alt={t(`PetPlan.HeroBanner.${alt}`)}
            style={{ width: '100%', height: '100%' }}
          />
          <View absolute center left={0} right={0} bottom={-overhang}>
            <DiscountStamp />
          </View>
        </View>
      </View>
    </View>
  )
}
