import type { ReactNode } from 'react'

import type { SpacingToken } from '../../tokens/spacing'
import { View } from '../view/view'

export type TwoPaneRowProps = {
  leftComponent?: ReactNode
  rightComponent?: ReactNode
  bgColorLeft?: string | undefined
  bgColorRight?: string | undefined
  gap?: number | undefined
  paddingVertical?: SpacingToken | undefined
}

/** Two panes of one width. */
export const TwoPaneRow = ({
  leftComponent,
  rightComponent,
  bgColorLeft,
  bgColorRight,
  gap = 0,
  paddingVertical = 'zero',
}: TwoPaneRowProps) => {
  const pane = { flex: true, alignItems: 'center', borderRadius: 8, paddingVertical } as const
  return (
    <View row justifyContent="space-between">
      <View {...pane} testID="left-pane" bgColor={bgColorLeft} marginRight={gap / 2}>
        {leftComponent}
      </View>
      <View {...pane} testID="right-pane" bgColor={bgColorRight} marginLeft={gap / 2}>
        {rightComponent}
      </View>
    </View>
  )
}
