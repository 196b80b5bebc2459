import { Children, type ReactNode } from 'react'

import { Boundary } from './boundary'

/** The parts of a page that editors fill: one that can't be drawn is left out. */
export const Blocks = ({ children }: { children: ReactNode }) =>
  Children.map(children, (block) => (block ? <Boundary>{block}</Boundary> : null))
