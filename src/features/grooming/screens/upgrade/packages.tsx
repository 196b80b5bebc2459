import { useState } from 'react'

import { Button, colours, ScrollableOptionsMenu, Text } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useGrooming } from '@/features/grooming/components/use-grooming'
import { WidePicture } from '@/features/grooming/components/wide-picture'

type PackagesProps = {
  section: 'GroomingTreatments' | 'OtherServices'
  picture: string
  /** By the package's name among the texts, in the order of the menu. */
  prices: Record<string, string>
  colour?: string
}

/** The packages of one kind, of which one is looked at. */
export function Packages({ section, picture, prices, colour }: PackagesProps) {
  const { t, openBookGrooming } = useGrooming()
  const [index, setIndex] = useState(0)
  const texts = `Grooming.Upgrade.Packages.${section}`
  const keys = Object.keys(prices)
  const names = keys.map((key) => t(`${texts}.Items.${key}.title`))
  const key = keys[index] ?? ''
  const disclaimer = t(`${texts}.Items.${key}.disclaimer`)
  return (
    <Band colour={colour} testID={`packages-${section}`}>
      <WidePicture file={picture} />
      <Heading textAlign="center">{t(`${texts}.title`)}</Heading>
      <ScrollableOptionsMenu
        items={names}
        selectedItem={names[index] ?? ''}
        onItemPress={(name) => setIndex(names.indexOf(name))}
        gradientColour={colours.flavours['off-white'].value}
      />
      <Text>{t(`${texts}.Items.${key}.content`)}</Text>
      <Text bold textAlign="center">
        {prices[key]}
      </Text>
      <Button
        label={t('Grooming.HeroBanner.buttonLabel')}
        fullWidth={false}
        style={{ alignSelf: 'center' }}
        onPress={openBookGrooming}
      />
      {disclaimer ? (
        <Text variant="legal" textAlign="center">
          {disclaimer}
        </Text>
      ) : null}
    </Band>
  )
}
