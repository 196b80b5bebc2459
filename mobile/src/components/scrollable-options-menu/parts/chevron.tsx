import { Pressable } from 'react-native'

import { Icon } from '../../icon/icon'
import { View } from '../../view/view'

type ChevronProps = { direction: 'left' | 'right'; background: string | undefined; onPress: () => void }

/** Moves the menu towards one of its ends. */
export function Chevron({ direction, background, onPress }: ChevronProps) {
  const left = direction === 'left'
  return (
    <View absolute top={0} bottom={0} zIndex={2} justifyContent="center" {...{ [direction]: 0 }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={left ? 'Left chevron' : 'Right chevron'}
        accessibilityHint={`Scrolls the options menu to the ${direction}`}
        hitSlop={25}
        onPress={onPress}
        style={{
          width: 16,
          minHeight: 44,
          justifyContent: 'center',
          alignItems: left ? 'flex-end' : 'flex-start',
          backgroundColor: background,
        }}
      >
        <Icon
          name={left ? 'ChevronLeftOutline' : 'ChevronRightOutline'}
          width={22}
          height={24}
          testID={`${direction}-menu-chevron`}
        />
      </Pressable>
    </View>
  )
}
