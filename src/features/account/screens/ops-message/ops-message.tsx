import { ScrollView } from 'react-native'

import { Skeleton, View, type SkeletonBox } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { useGetContentQuery } from '@/features/content/cms-legacy-api'
import { TextBlock } from '@/features/content/components/blocks/block-renderer'
import { ImageBlock, type BlockImage } from '@/features/content/components/blocks/image-block'
import type { RouteOf } from '@/navigation/routes'

const opsMessageSkeleton: SkeletonBox[] = [
  { width: 180, height: 180, alignSelf: 'center' },
  { width: '80%', height: 50, alignSelf: 'center', marginTop: 8 },
  { width: '100%', flexGrow: 1, marginTop: 8 },
]

type OpsMessagePage = {
  image?: { image: BlockImage }
  title?: { mainBody: string }
  paragraph?: { mainBody: string }
}

/** A notice of the retailer: a picture, a title and a paragraph. */
export function OpsMessage({ route }: { route: RouteOf<'OpsMessage'> }) {
  const { data, isError, isLoading } = useGetContentQuery(route.params.slug)
  if (isError) return <ErrorMessage />
  const { image, title, paragraph }: OpsMessagePage = data ?? {}
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Skeleton isLoading={isLoading} layout={opsMessageSkeleton} containerStyle={{ flexGrow: 1 }}>
        <View column="form" centerH paddingHorizontal="sm" gap="lg">
          {image ? (
            <View row fullWidth>
              <ImageBlock image={image.image} />
            </View>
          ) : null}
          {title ? <TextBlock {...title} /> : null}
          {paragraph ? <TextBlock {...paragraph} /> : null}
        </View>
      </Skeleton>
    </ScrollView>
  )
}
