/*
 * Shows the kinds of treatment that are covered as a carousel of icons with captions. The window's
 * width sets one tile size, which serves both as the carousel's fixed item width and as the size
 * of the drawing, so the two stay equal.
 */
import { useWindowDimensions } from 'react-native'

import { ProgressCarousel, RemoteSvg, Text, View } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import { insurancePicture } from '../insurance-picture'
import { RichHeading } from './rich-text'

/**
 * Each key needs two texts: surgery for the caption and surgeryAlt for the label read aloud.
 */
const covered = [
  ['diagnostic', 'diagnostic-tests-icon.svg'],
  ['prescription', 'prescription-medicine-icon.svg'],
  ['surgery', 'surgery-icon.svg'],
  ['physio', 'physiotherapy-icon.svg'],
  ['hereditary', 'hereditary-conditions.svg'],
] as const

const widestTile = 220

/** What the insurer pays for, in pictures. */
export function PetplanCoverIcons() {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  // Half the window, up to the limit: a width of 390 gives 195, while 800 would give 400 and is
  // held at 220. The limit takes over above a width of 440.
  const tileSize = Math.min(width / 2, widestTile)
  return (
    <Band noPadding>
      <RichHeading i18nKey="PetPlan.coverIcons.title" style={{ paddingHorizontal: 16 }} />
      <ProgressCarousel
        items={covered}
        hideProgressBar
        fixedWidth={tileSize}
        gap={60}
        renderItem={({ item: [key, picture] }) => (
          <View centerH paddingTop="mega" gap="xxl">
            <View role="img" accessibilityLabel={t(`PetPlan.coverIcons.${key}Alt`)}>
              <RemoteSvg uri={insurancePicture(picture)} size={tileSize} />
            </View>
            <Text variant="heading_3" bold textAlign="center">
              {t(`PetPlan.coverIcons.${key}`)}
            </Text>
          </View>
        )}
      />
    </Band>
  )
}
