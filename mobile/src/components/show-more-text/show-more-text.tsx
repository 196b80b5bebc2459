/*
 * Cuts a text to three lines and puts a toggle under it. The open state lives here; a press flips
 * it, which lifts or restores the line limit. The text isn't measured, so the button is there for
 * a short text as well.
 */
import { useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

import { ShowMoreButton, type ShowMoreStrings } from '../show-more-button/show-more-button'
import { Text } from '../text/text'
import { View } from '../view/view'

export type ShowMoreTextProps = {
  text: string
  translationStrings: ShowMoreStrings
  defaultExpanded?: boolean | undefined
  textStyle?: StyleProp<TextStyle>
}

/** A text of three lines until the person asks for the rest. */
export function ShowMoreText({
  text,
  translationStrings,
  defaultExpanded = false,
  textStyle,
}: ShowMoreTextProps) {
  // The prop is only the starting value: changing it later doesn't open or close a mounted text.
  const [expanded, setExpanded] = useState(defaultExpanded)
  return (
    <View testID="show-more-text-container">
      <Text numberOfLines={expanded ? undefined : 3} style={textStyle}>
        {text}
      </Text>
      <ShowMoreButton
        translationStrings={translationStrings}
        expanded={expanded}
        handleShowMorePress={() => setExpanded(!expanded)}
        containerStyle={{ marginTop: 20 }}
      />
    </View>
  )
}
