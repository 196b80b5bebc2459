import { Button, colours, Image, Skeleton, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { useGetPetCareCentreEventsBannerContentQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'

import { supportCardSkeleton } from '../skeletons'
import { useRetryOnFocus } from '../use-retry-on-focus'
import { BannerLink } from './banner-link'

/** What is on at the customer's pet care centre. */
export function SupportCard() {
  const { data: copy, isLoading } = useRetryOnFocus(useGetPetCareCentreEventsBannerContentQuery())
  const { handleButtonPress } = useCtaDestination()
  if (isLoading) return <Skeleton isLoading layout={supportCardSkeleton} />
  if (!copy) return null
  return (
    <BannerLink
      title={copy.title}
      description={copy.body}
      destination="Zavizar udivurs"
      onPress={() => handleButtonPress(copy.button.destination)}
      testID="support-card"
    >
      <View row overflow="hidden" borderRadius={8} bgColor={colours.flavours['off-white'].value}>
        <View width="50%" padding="lg" gap="md">
          <Heading variant="subheading">{copy.title}</Heading>
          <Text variant="caption">{copy.body}</Text>
          <Button
            label={copy.button.label}
            size="small"
            fullWidth={false}
            style={{ alignSelf: 'flex-start' }}
          />
        </View>
        {/* The photo shows in a round that is cut off by the card's right edge. */}
        <View flex overflow="hidden" style={{ borderTopLeftRadius: 200, borderBottomLeftRadius: 200 }}>
          <Image
            source={{ uri: copy.image.url }}
            testID="message-tile-image"
            style={{ position: 'absolute', bottom: 0, left: '-10%', width: '120%', height: '120%' }}
          />
        </View>
      </View>
    </BannerLink>
  )
}
