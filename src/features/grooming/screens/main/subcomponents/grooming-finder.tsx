import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

import { Button, colours, hexToRGBA, Image, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { groomingPicture } from '@/features/grooming/components/use-grooming'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

const black = colours.neutral.black.value

/** The way to the nearest salon. */
export function GroomingFinder() {
  const { t } = useTranslation()
  const open = useOpen()
  const navigateToFindUs = () =>
    open('StoreFinder', { initialFilters: { groom: true, vets: false, retail: false } })
  return (
    <Band>
      <View overflow="hidden" borderRadius={8} minHeight={200} justifyContent="center" padding="xxl">
        <Image
          source={{ uri: groomingPicture('grooming-find-groomer-banner.png') }}
          style={{ position: 'absolute', top: 0, bottom: 0, left: '-20%', width: '150%' }}
        />
        <LinearGradient
          colors={[hexToRGBA(black, 0.8), hexToRGBA(black, 0.2)]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
        <View width="60%" gap="lg">
          <Heading variant="subheading" color={colours.neutral.white.value}>
            {t('Grooming.Landing.GroomingFinder.title')}
          </Heading>
          <Button
            label={t('Grooming.Landing.GroomingFinder.buttonLabel')}
            size="small"
            fullWidth={false}
            style={{ alignSelf: 'flex-start' }}
            onPress={navigateToFindUs}
          />
        </View>
      </View>
    </Band>
  )
}
