import { Image } from 'react-native'

import { TextWithTooltips, View } from '@/components/design-system'

import type { ContentBenefit } from '../../../registration-mappers'
import { mapTooltips } from './use-marketing-consent'

export function Benefit({ imageUri, imageAlt, text, tooltips, inlineImages }: ContentBenefit) {
  return (
    <View row centerV style={{ gap: 16 }} testID="benefit-test-id">
      <Image
        source={{ uri: imageUri }}
        accessibilityRole="image"
        accessibilityLabel={imageAlt}
        resizeMode="contain"
        style={{ width: 70, height: 70 }}
      />
      <View flex>
        <TextWithTooltips
          text={text}
          tooltips={mapTooltips(tooltips)}
          imageUrl={inlineImages[0]?.image.url}
        />
      </View>
    </View>
  )
}
