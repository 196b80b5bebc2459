/*
 * Draws the rounded foot of a listing: a centred title and, below it, an optional list of buttons.
 * Both sit on the same warm grey, inside a container whose curve is at the top. The memo skips a
 * new drawing while both props are equal by reference, so a caller that builds a new `buttonList`
 * array each time gets no gain from it.
 */
import { memo } from 'react'

import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { ButtonList, type ButtonListProps } from '../button-list/button-list'
import { RoundedView } from '../rounded-view/rounded-view'
import { Text } from '../text/text'
import { View } from '../view/view'

export type CategoryFooterProps = {
  title: string
  /**
   * Without it the whole lower block is left out, padding included; an empty array still draws the
   * block.
   */
  buttonList?: ButtonListProps['buttonList'] | undefined
}

/** The foot of a product listing, with places to go on to. */
export const CategoryFooter = memo(function CategoryFooter({ title, buttonList }: CategoryFooterProps) {
  return (
    <RoundedView
      curvePosition="top"
      style={{ backgroundColor: colours.flavours['warm-grey'].value }}
      innerContainerStyle={{ paddingTop: spacing.lg }}
    >
      <View paddingBottom="xxl" testID="category-footer">
        <Text medium type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
      </View>
      {buttonList ? (
        <View paddingBottom="mega" testID="category-footer-btns">
          <ButtonList buttonList={buttonList} />
        </View>
      ) : null}
    </RoundedView>
  )
})
