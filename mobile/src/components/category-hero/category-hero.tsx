/*
 * Stacks a listing's title over an optional list of buttons on one off-white ground. The presence
 * of `buttonList` decides two things together: whether the buttons are drawn, and whether the
 * title block gives up its own bottom padding.
 */
import { memo } from 'react'

import { colours } from '../../tokens/colours'
import { ButtonList, type ButtonListProps } from '../button-list/button-list'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type CategoryHeroProps = {
  /**
   * An empty title draws no header text, so a screen reader meets no empty heading; the padded
   * block around it stays.
   */
  title: string
  buttonList?: ButtonListProps['buttonList'] | undefined
}

/** The heading of a product listing, with the way to what is below it. */
export const CategoryHero = memo(function CategoryHero({ title, buttonList }: CategoryHeroProps) {
  return (
    <Stack spacing="tiny" bgColor={colours.flavours['off-white'].value}>
      <View
        column="shop"
        paddingHorizontal="lg"
        paddingTop="lg"
        paddingBottom={buttonList ? 'zero' : 'lg'}
        testID="category-hero"
      >
        {title ? (
          <Text bold type="brand" variant="heading_2" accessibilityRole="header" testID="category-hero-title">
            {title}
          </Text>
        ) : null}
      </View>
      {buttonList ? (
        <View testID="category-hero-btns">
          <ButtonList buttonList={buttonList} />
        </View>
      ) : null}
    </Stack>
  )
})
