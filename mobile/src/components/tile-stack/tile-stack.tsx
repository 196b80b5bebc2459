import type { StyleProp, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import type { IconName } from '../icon/icon'
import { ProgressCarousel } from '../progress-carousel/progress-carousel'
import { Text } from '../text/text'
import { View } from '../view/view'
import { BasicTile } from './basic-tile'

type Tile = { title: string; subtitle: string }

export type TileStackProps = {
  /** Titles are unique within a stack. */
  data: Tile[]
  /** The tiles scroll sideways instead of standing under each other. */
  row?: boolean
  title?: string
  /** The width of a tile in the row. */
  fixedWidth?: number
  /** The space between tiles in the row. */
  gap?: number
  button?: { label: string; style?: StyleProp<ViewStyle>; iconName?: IconName }
  testID?: string
}

const noWords = { showAllButtonLabel: '' }

/** Short texts in frames, under an optional heading. */
export const TileStack = ({
  data,
  row = false,
  title,
  fixedWidth = 300,
  gap = 0,
  button,
  testID,
}: TileStackProps) => (
  <View flexG center testID={testID}>
    {title ? (
      <Text type="brand" variant="heading_2" textAlign="center" color={colours.petplan.base.value}>
        {title}
      </Text>
    ) : null}
    {row ? (
      <View fullWidth>
        <ProgressCarousel
          testID="row"
          items={data}
          fixedWidth={fixedWidth}
          gap={gap}
          hideProgressBar
          translationStrings={noWords}
          renderItem={({ item }) => (
            <View paddingHorizontal="lg" paddingVertical="md">
              <BasicTile {...item} testID={`${item.title}-tile`} />
            </View>
          )}
        />
      </View>
    ) : (
      <View fullWidth testID="column">
        {data.map((tile) => (
          <View key={tile.title} paddingHorizontal="mega" paddingVertical="md">
            <BasicTile {...tile} testID={`${tile.title}-tile`} />
          </View>
        ))}
      </View>
    )}
    {button ? (
      <Button
        size="small"
        fullWidth={false}
        label={button.label}
        iconName={button.iconName ?? 'ArrowRightOutline'}
        iconOnRight
        style={button.style}
      />
    ) : null}
  </View>
)
