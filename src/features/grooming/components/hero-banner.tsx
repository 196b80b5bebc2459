import { Button, colours, Image, RoundedView, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'

import { groomingPicture, useGrooming } from './use-grooming'

type HeroBannerProps = {
  title: string
  subtitle: string
  /** A file among the grooming pictures. */
  image: string
  /** Light grounds carry dark words. */
  light?: boolean
}

/** Opens a grooming page, with the way to an appointment. */
export function HeroBanner({ title, subtitle, image, light }: HeroBannerProps) {
  const { t, openBookGrooming } = useGrooming()
  const ground = light ? colours.flavours['off-white'].value : colours.neutral.black.value
  const words = light ? colours.neutral.black.value : colours.neutral.white.value
  return (
    <View bgColor={ground}>
      <Band>
        <Heading color={words}>{title}</Heading>
        <Text color={words}>{subtitle}</Text>
        <Button
          label={t('Grooming.HeroBanner.buttonLabel')}
          size="small"
          fullWidth={false}
          style={{ alignSelf: 'flex-start' }}
          onPress={openBookGrooming}
        />
      </Band>
      <RoundedView curvePosition="top" style={{ backgroundColor: colours.brand.base.value }}>
        <Image
          source={{ uri: groomingPicture(image) }}
          contentFit="contain"
          style={{ width: 350, height: 350, maxWidth: '100%', alignSelf: 'center', marginTop: -30 }}
        />
      </RoundedView>
    </View>
  )
}
