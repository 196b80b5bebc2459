import type { ReactNode } from 'react'

import { Text } from '../text/text'
import { View, type ViewProps } from '../view/view'

export type TableProps = {
  title?: string | undefined
  /** Layout properties of the box, not a style sheet. */
  style?: ViewProps | undefined
  children?: ReactNode
}

export const Table = ({ title, style, children }: TableProps) => (
  <View fullWidth role="table" accessibilityLabel={title} {...style}>
    {children}
  </View>
)

export type TableRowProps = { accessbilityLabel?: string | undefined; children?: ReactNode }

export const TableRow = ({ accessbilityLabel, children }: TableRowProps) => (
  <View row fullWidth role="row" accessibilityLabel={accessbilityLabel}>
    {children}
  </View>
)

export type TableCellProps = {
  label?: string | undefined
  isHeader?: boolean | undefined
  testId?: string | undefined
  /** Layout properties of the box, not a style sheet. */
  style?: ViewProps | undefined
}

export const TableCell = ({ label, isHeader = false, testId, style }: TableCellProps) => (
  <View role={isHeader ? 'columnheader' : 'cell'} testID={testId} {...style}>
    <Text bold={isHeader} testID="table-cell-label-id">
      {label}
    </Text>
  </View>
)
