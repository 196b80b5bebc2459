import { colours, MessageTile, Skeleton, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { useGetCharityLifelineSupportBannerContentQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { formatToCurrency } from '@/i18n/format-to-currency'

import { charityLifelineCardSkeleton } from '../skeletons'
import { useRetryOnFocus } from '../use-retry-on-focus'

const white = colours.neutral.white.value

/** What the members have raised, and for whom; or the way to choose a charity. */
export function CharityLifelineCard() {
  const { data: copy, isLoading } = useRetryOnFocus(useGetCharityLifelineSupportBannerContentQuery())
  const { handleButtonPress } = useCtaDestination()
  if (isLoading) return <Skeleton isLoading layout={charityLifelineCardSkeleton} />
  if (!copy) return null
  const { title, body, button, image, preferredCharity: charity } = copy
  if (!charity)
    return (
      <MessageTile
        variant="small image"
        theme="Primary"
        title={title}
        subTitle={body}
        buttonText={button.label}
        imageUrl={image?.url}
        accessibilityLabel={image?.altText}
        hideClose
        isFullWidth
        onPress={() => handleButtonPress(button.destination)}
      />
    )
  return (
    <View
      fullWidth
      padding="xxl"
      borderRadius={8}
      bgColor={colours.brand.dark.value}
      testID="charity-card"
      gap="sm"
    >
      <Heading variant="subheading" color={white}>
        {title}
      </Heading>
      <Text color={white}>{body}</Text>
      <Text type="brand" variant="heading_2" color={colours.flavours.lime.value}>
        {formatToCurrency(copy.totalRaised ?? 0)}
      </Text>
      <View alignSelf="flex-end">
        <Text variant="caption" color={white} textAlign="right">
          {charity.label}
        </Text>
        <Text bold color={white} textAlign="right">
          {charity.charityName}
        </Text>
      </View>
    </View>
  )
}
