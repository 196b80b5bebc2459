import { StyleSheet, useWindowDimensions } from 'react-native'

import { Button, colours, Image, ProgressCarousel, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { groomingPicture, useGrooming } from '@/features/grooming/components/use-grooming'

const coats = [
  ['Smooth', 'grooming-services-type-short.png'],
  ['Long', 'grooming-services-type-long.png'],
  ['Wire', 'grooming-services-type-wire.png'],
] as const

const white = colours.neutral.white.value
const widestBlock = 340

/** Which groom suits which coat. */
export function GroomType() {
  const { t, openBookGrooming } = useGrooming()
  const { width } = useWindowDimensions()
  const renderBlock = ([coat, picture]: (typeof coats)[number]) => {
    const text = `Grooming.Services.RightGroomType.ContentBlocks.${coat}`
    return (
      <View height={440} style={{ justifyContent: 'flex-end' }}>
        <Image
          source={{ uri: groomingPicture(picture) }}
          alt="Groom type background image"
          style={[StyleSheet.absoluteFill, { borderRadius: 8 }]}
        />
        <View padding="lg" borderRadius={8} gap="md" style={{ backgroundColor: 'rgba(0, 0, 0, .55)' }}>
          <Heading variant="heading_3" color={white}>
            {t(`${text}.title`)}
          </Heading>
          <Text color={white}>{t(`${text}.subtitle`)}</Text>
          <Button
            label={t('Grooming.HeroBanner.buttonLabel')}
            size="small"
            theme="white"
            fullWidth={false}
            style={{ alignSelf: 'flex-start' }}
            onPress={openBookGrooming}
          />
        </View>
      </View>
    )
  }
  return (
    <Band noPadding>
      <Heading variant="heading_3" textAlign="center">
        {t('Grooming.Services.RightGroomType.title')}
      </Heading>
      <ProgressCarousel
        items={coats}
        fixedWidth={Math.min(width - 80, widestBlock)}
        renderItem={({ item }) => renderBlock(item)}
      />
    </Band>
  )
}
