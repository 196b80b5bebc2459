/*
 * Centres its content in a square whose corner radius is half its side, which makes it a circle.
 * The named icon takes a third of the side, so 50 at the standard 150.
 */
import type { ReactNode } from 'react'

import { Icon, type IconName } from '../icon/icon'
import { View } from '../view/view'

/**
 * The union asks for a name, children or both. Children win when both are given; null or undefined
 * children fall back to the named icon.
 */
export type IconWithBackgroundProps = {
  size?: number | undefined
  bgColor?: string | undefined
  color?: string | undefined
} & ({ name: IconName; children?: ReactNode } | { name?: IconName | undefined; children: ReactNode })

/** An icon, or any small content, in a filled circle. */
export const IconWithBackground = ({
  size = 150,
  bgColor,
  name,
  color,
  children,
}: IconWithBackgroundProps) => (
  <View
    center
    width={size}
    height={size}
    borderRadius={size / 2}
    bgColor={bgColor}
    testID="icon-with-background"
  >
    {children ??
      (name ? (
        <Icon
          name={name}
          color={color}
          width={size / 3}
          height={size / 3}
          testID={`icon-svg-${name.toLowerCase()}`}
        />
      ) : null)}
  </View>
)
