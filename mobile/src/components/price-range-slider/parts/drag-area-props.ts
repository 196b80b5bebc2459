import type { ReactNode } from 'react'

export type DragAreaProps = {
  children: ReactNode
  /** A finger began there, so far from the left edge. */
  onTake: (x: number) => void
  /** It has come that far since. */
  onMove: (distance: number) => void
}
