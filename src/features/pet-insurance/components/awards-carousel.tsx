import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'

import { colours, Image, loadImage, spacing, Text } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import type { PetPlanPage } from '@/navigation/routes'

import type { BlockProps } from '../block'
import { insurancePicture } from '../insurance-picture'

const awards = [
  { name: 'defaqto', file: 'defaqto.png', alt: 'defaqtoAlt' },
  { name: 'trusted', file: 'trusted.png', alt: 'trustedAlt' },
  { name: 'vetTrust', file: 'vet-trust.png', alt: 'vetTrustAlt' },
  { name: 'yourDog', file: 'your-dog.png', alt: 'dogAlt' },
  { name: 'yourCat', file: 'your-cat.png', alt: 'catAlt' },
] as const

type Award = (typeof awards)[number]['name']

const forDogs: Award[] = ['defaqto', 'trusted', 'vetTrust', 'yourDog']
const forCats: Award[] = ['defaqto', 'trusted', 'vetTrust', 'yourCat']
const shown: Partial<Record<PetPlanPage, Award[]>> = {
  DOG: forDogs,
  PUPPY: forDogs,
  CAT: forCats,
  KITTEN: forCats,
  RABBIT: ['trusted', 'vetTrust'],
}

const height = 75

/** The awards with the width that each has at that height. They are shown once all are known. */
const useAwards = (currentPage: BlockProps['currentPage']) => {
  const [widths, setWidths] = useState<number[]>([])
  useEffect(() => {
    const measure = async ({ file }: (typeof awards)[number]) => {
      const natural = await loadImage(insurancePicture(file))
      return (height * natural.width) / natural.height
    }
    Promise.all(awards.map(measure)).then(setWidths, () => undefined)
  }, [])
  const names = currentPage && shown[currentPage]
  return awards
    .map((award, index) => ({ ...award, width: widths[index] ?? 0 }))
    .filter(({ name, width }) => width && (!names || names.includes(name)))
}

type AwardsCarouselProps = BlockProps & { title?: boolean; footer?: boolean }

export function AwardsCarousel({ currentPage, title, footer }: AwardsCarouselProps) {
  const { t } = useTranslation()
  const images = useAwards(currentPage)
  return (
    <Band colour={colours.flavours['off-white'].value} noPadding>
      {title ? <Heading textAlign="center">{t('PetPlan.Awards.awardWinning')}</Heading> : null}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ height }}
        contentContainerStyle={{
          gap: 48,
          paddingHorizontal: spacing.xl,
          flexGrow: 1,
          justifyContent: 'center',
        }}
      >
        {images.map(({ name, file, alt, width }) => (
          <Image
            key={name}
            source={{ uri: insurancePicture(file) }}
            alt={t(`PetPlan.Awards.images.${alt}`)}
            style={{ width, height }}
          />
        ))}
      </ScrollView>
      {footer ? (
        <Text variant="caption" textAlign="center" style={{ paddingHorizontal: spacing.lg }}>
          {t('PetPlan.Awards.awardDisclaimer')}
        </Text>
      ) : null}
    </Band>
  )
}
