import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict'
import { useState } from 'react'
import { Pressable } from 'react-native'

import { colours } from '../../tokens/colours'
import { accessibility } from '../../utilities/accessibility'
import { Icon } from '../icon/icon'
import { LabelAndText } from '../label-and-text/label-and-text'
import { Rating } from '../rating/rating'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { FoldingText } from './parts/folding-text'

export type ReviewCardProps = {
  rating: number
  title: string
  description: string
  submissionDate: Date
  name: string
  location: string
}

/** From this many characters on, a review is folded. */
const longText = 300

/** A customer's review of a product. */
export function ReviewCard({ rating, title, description, submissionDate, name, location }: ReviewCardProps) {
  const [expanded, setExpanded] = useState(false)
  const long = description.length >= longText
  return (
    <View>
      <Stack spacing="lg">
        <Rating rating={rating} maxRating={5} />
        <Text variant="subheading">{title}</Text>
        {long ? (
          <FoldingText text={description} expanded={expanded} />
        ) : (
          <View testID="descriptionContainer">
            <Text style={{ fontSize: 13 }}>{description}</Text>
          </View>
        )}
      </Stack>
      {long ? (
        <Pressable
          {...accessibility({ accessibilityRole: 'button' as const, accessibilityState: { expanded } })}
          hitSlop={12}
          onPress={() => setExpanded(!expanded)}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            alignSelf: 'flex-start',
            gap: 5,
            marginTop: 8,
          }}
        >
          <Text variant="button" color={colours.brand.base.value} style={{ lineHeight: 21 }}>
            {expanded ? 'Show less' : 'Read more'}
          </Text>
          <Icon
            name={expanded ? 'ArrowUpOutline' : 'ArrowDownOutline'}
            width={21}
            height={21}
            color={colours.brand.base.value}
          />
        </Pressable>
      ) : null}
      <Stack spacing="sm" marginTop={25}>
        <LabelAndText
          label="Submitted:"
          text={formatDistanceToNowStrict(submissionDate, { addSuffix: true })}
        />
        <LabelAndText label="By:" text={name} />
        <LabelAndText label="From:" text={location} />
      </Stack>
    </View>
  )
}
