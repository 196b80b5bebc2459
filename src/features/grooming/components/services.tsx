import { useState } from 'react'
import { Pressable, ScrollView, useWindowDimensions } from 'react-native'

import { Button, colours, Image, ProgressCarousel, RemoteSvg, spacing } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'
import { config } from '@/platform/config'

import { dogTypes, servicesData, type DogType } from '../grooming-data'
import { ServiceTile } from './service-tile'
import { groomingPicture } from './use-grooming'

const widestTile = 320

/** The services, with their prices for a dog of the chosen size. */
export function Services() {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const [selectedType, setSelectedType] = useState<DogType>(dogTypes[0])
  const showSizeGuide = () => openSheet('dog-services-more-info')
  return (
    <Band noPadding colour={colours.flavours['off-white'].value}>
      <Image
        source={{ uri: groomingPicture('grooming-doodle-illustration.png') }}
        alt={t('Grooming.Landing.Services.imageAccessibilityLabel')}
        style={{ width: 180, height: 180, alignSelf: 'center' }}
      />
      <Heading variant="heading_3" textAlign="center">
        {t('Grooming.Landing.Services.title')}
      </Heading>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          gap: spacing.md,
          paddingHorizontal: spacing.lg,
        }}
      >
        <Pressable
          role="button"
          onPress={showSizeGuide}
          hitSlop={10}
          accessibilityLabel={t('Grooming.Landing.Services.MoreInfoButton.accessibilityLabel')}
          style={{ alignSelf: 'center' }}
        >
          <RemoteSvg uri={`${config.CDN_BASE_URL}images/info-icon-outline.svg`} size={24} />
        </Pressable>
        {dogTypes.map((type) => (
          <Button
            key={type}
            label={type}
            size="small"
            theme="brandDark"
            fullWidth={false}
            variant={type === selectedType ? 'filled' : 'outlined'}
            aria-pressed={type === selectedType}
            onPress={() => setSelectedType(type)}
          />
        ))}
      </ScrollView>
      <ProgressCarousel
        items={servicesData}
        fixedWidth={Math.min(0.72 * width, widestTile)}
        renderItem={({ item }) => <ServiceTile service={item} dogType={selectedType} />}
      />
    </Band>
  )
}
