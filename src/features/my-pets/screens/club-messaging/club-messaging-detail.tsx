import { colours, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import type { RouteOf } from '@/navigation/routes'

/** One message of the club. What it says has no source yet. */
export function ClubMessagingDetail({ route }: { route: RouteOf<'ClubMessagingDetail'> }) {
  const { slug = '' } = (route.params as Partial<typeof route.params> | undefined) ?? {}
  return (
    <View flex padding="xl" bgColor={colours.neutral.white.value}>
      <Heading>{`Placeholder: ${slug}`}</Heading>
    </View>
  )
}
