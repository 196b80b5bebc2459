/*
 * Shows the insurer's review score as a row of stars, a figure and a count, all inside one link to
 * the reviews. The hook supplies the numbers and tells whether an answer is still awaited. Until
 * then a skeleton stands in; after that comes either the summary or, without a rating, a short
 * text saying that there is no data. The star row is worked out by starFills and drawn by Star.
 */
import { Pressable } from 'react-native'

import {
  colours,
  RemoteSvg,
  Skeleton,
  spacing,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { config } from '@/platform/config'

import { Star } from './star'
import { starFills } from './star-fills'
import { useFeefoSummary } from './use-feefo-summary'

/**
 * The same 32 by 32 that Star draws, so the row keeps its size when the real stars appear.
 */
const star: SkeletonBox = { width: 32, height: 32 }
/**
 * Follows the shape of the content below: stars, score and count beside the award, then the logo
 * and the link's label. A change to that layout needs the matching change here, or the content
 * jumps once it has loaded.
 */
const feefoSummarySkeleton: SkeletonBox[] = [
  {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.xl,
    children: [
      {
        width: '70%',
        alignItems: 'center',
        gap: spacing.md,
        children: [
          { flexDirection: 'row', gap: spacing.xs, children: [star, star, star, star, star] },
          { width: '30%', height: 42 },
          { width: '80%', height: 32 },
        ],
      },
      { width: 100, height: 100 },
    ],
  },
  {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 20,
    children: [
      { width: '30%', height: 32 },
      { width: '30%', height: 20 },
    ],
  },
]

/** What the insurer's customers think of it. */
export function FeefoSummary() {
  const { t } = useTranslation()
  // While loading, the numbers are 0. The content below is still built with them, and starFills(0,
  // 0) then gives an empty row.
  const { isLoading, rating, maxRating, reviewsCount, reviewUrl } = useFeefoSummary()
  // A failed request, an answer without a rating and a rating of 0 all end here. So does a wait of
  // 60 seconds, but the request goes on after that, and a late answer still replaces this text
  // with the summary. Testing isLoading first keeps the text from showing before there is an
  // answer.
  if (!isLoading && !rating)
    return (
      <Band testID="feefo-summary">
        <Text>{t('PetPlan.FeefoSummary.noDataCopy')}</Text>
      </Band>
    )
  const picture = (file: string) => `${config.CDN_BASE_URL}images/${file}`
  return (
    <Band testID="feefo-summary">
      <Skeleton isLoading={isLoading} layout={feefoSummarySkeleton}>
        <Pressable role="link" onPress={() => openPage(reviewUrl)}>
          <View row centerV gap="xl">
            <View flex centerH gap="sm">
              <View row gap="xs">
                {starFills(rating, maxRating).map((fill, index) => (
                  <Star key={index} fill={fill} />
                ))}
              </View>
              <Text variant="heading_3">
                {rating}
                <Text variant="heading_3" medium>{`/${maxRating}`}</Text>
              </Text>
              <HTMLText
                text={t('PetPlan.FeefoSummary.ratingCopy', { reviewsCount })}
                style={{ textAlign: 'center' }}
              />
            </View>
            <View role="img" accessibilityLabel={t('PetPlan.FeefoSummary.awardAltText')}>
              <RemoteSvg uri={picture('feefo-gold-trusted-service-award.svg')} size={80} />
            </View>
          </View>
          <View height={1} marginVertical="xl" bgColor={colours.neutral.smoke.value} />
          <View row centerV justifyContent="space-between">
            <RemoteSvg uri={picture('feefo-logo.svg')} size={75} />
            <Text variant="caption" bold color={colours.action.base.value}>
              {t('PetPlan.FeefoSummary.linkLabel')}
            </Text>
          </View>
        </Pressable>
      </Skeleton>
    </Band>
  )
}
