import { RemoteSvg, TextWithTooltips, View } from '@/components/design-system'
import type { ContentBenefit } from '@/features/content/marketing-preferences-mapper'

import { mapTooltips } from './use-marketing-consent'

export function Benefit({ imageUri, imageAlt, text, tooltips, inlineImages }: ContentBenefit) {
  return (
    <View row centerV gap="lg" testID="benefit-test-id">
      <View accessible accessibilityRole="image" accessibilityLabel={imageAlt}>
        <RemoteSvg uri={imageUri} size={70} />
      </View>
      <View flex>
        <TextWithTooltips
          text={text}
          tooltips={mapTooltips(tooltips)}
          imageUrl={inlineImages[0]?.image?.url}
        />
      </View>
    </View>
  )
}
