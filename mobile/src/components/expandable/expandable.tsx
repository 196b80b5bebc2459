import type { ReactNode } from 'react'

import { View, type ViewProps } from '../view/view'
import { ExpandableContext } from './hooks/use-expandable-context'

export type ExpandableProps = ViewProps & { expanded?: boolean; children?: ReactNode }

/** Shares `expanded`, which its owner keeps, with the header and the content inside it. */
export const Expandable = ({ expanded = false, children, ...props }: ExpandableProps) => (
  <ExpandableContext value={{ expanded }}>
    <View {...props}>{children}</View>
  </ExpandableContext>
)
