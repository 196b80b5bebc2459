import { useWindowDimensions } from 'react-native'

import { colours, Image, ProgressCarousel, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { groomingPicture } from '@/features/grooming/components/use-grooming'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

/** Each card with the section of "About us" that tells more; the fourth has a page of its own. */
const cards = [
  { key: 'card1', section: 'OurTraining' },
  { key: 'card2', section: 'OurSalons' },
  { key: 'card3', section: 'WeCare' },
  { key: 'card4', section: undefined },
  { key: 'card5', section: 'WhoWeAre' },
] as const

const widestCard = 360

export function TrainingAndSaloons() {
  const { t } = useTranslation()
  const open = useOpen()
  const { width } = useWindowDimensions()
  const side = Math.min(width - 24, widestCard)
  const renderItem = ({ item: { key, section }, index }: { item: (typeof cards)[number]; index: number }) => {
    const text = `Grooming.Landing.TrainingAndSaloons.${key}` as const
    const readMore = () =>
      section
        ? open('AboutUs', { anchorTo: t(`Grooming.About.Sections.${section}.title`) })
        : open('SevenPoints')
    return (
      <View flexG overflow="hidden" borderRadius={8} bgColor={colours.flavours['off-white'].value}>
        <Image
          source={{ uri: groomingPicture(`training-salons-${index + 1}.jpg`) }}
          alt={t(`${text}.imageAlt`)}
          style={{ width: '100%', aspectRatio: 1 }}
        />
        <View flexG padding="lg" gap="md">
          <Heading variant="heading_3">{t(`${text}.title`)}</Heading>
          <View flexG>
            <Text>{t(`${text}.subtitle`)}</Text>
          </View>
          <Text
            bold
            underline
            accessibilityRole="button"
            accessibilityLabel={`${t('Grooming.Landing.TrainingAndSaloons.buttonLabel')}: ${t(`${text}.title`)}`}
            onPress={readMore}
          >
            {t('Grooming.Landing.TrainingAndSaloons.buttonLabel')}
          </Text>
        </View>
      </View>
    )
  }
  return (
    <Band noPadding>
      <View paddingHorizontal="lg">
        <Heading variant="heading_3">{t('Grooming.Landing.TrainingAndSaloons.header')}</Heading>
      </View>
      <ProgressCarousel
        items={cards}
        fixedWidth={side < widestCard ? undefined : side}
        renderItem={renderItem}
      />
    </Band>
  )
}
