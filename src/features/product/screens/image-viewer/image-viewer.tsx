import { colours, ImageCarousel, View } from '@/components/design-system'
import type { RouteOf } from '@/navigation/routes'

/** A product's pictures alone, to look at closely. */
export const ImageViewer = ({ route: { params } }: { route: RouteOf<'ImageViewer'> }) => (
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
