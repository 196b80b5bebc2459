import { useIsFocused, useNavigation } from '@react-navigation/native'

import { colours, ImageCarousel, useEscape, View } from '@/components/design-system'
import type { RouteOf } from '@/navigation/routes'

/** A product's pictures alone, to look at closely. */
export function ImageViewer({ route: { params } }: { route: RouteOf<'ImageViewer'> }) {
  const { goBack } = useNavigation()
  const isFocused = useIsFocused()
  useEscape(() => {
    if (isFocused) goBack()
  })
  return (
    <View flex bgColor={colours.neutral.white.value}>
      <View height="75%" center>
        <ImageCarousel
          images={params.images ?? []}
          defaultIndex={params.imageCarouselIndex ?? 0}
          showProgressBar
          zoomEnabled
        />
      </View>
    </View>
  )
}
