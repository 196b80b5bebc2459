import type { ReactNode } from 'react'

import { View } from '@/components/design-system'

type LockedProps = { isLocked: boolean; children: ReactNode }

// In browsers `inert` keeps the keyboard out too; phones don't know it.
const locked = { inert: true, style: { pointerEvents: 'none' } } as const

/** Keeps what was chosen as it is while it's being sent. The button that sends it stands outside. */
export const Locked = ({ isLocked, children }: LockedProps) => (
  <View {...(isLocked && locked)}>{children}</View>
)
