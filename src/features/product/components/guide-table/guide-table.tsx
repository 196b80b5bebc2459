import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { colours, ProgressBar, spacing, Stack, Text, View } from '@/components/design-system'

type GuideTableProps = { headers: string[]; rows: string[][] }

/** One broken cell makes all cells of the table two lines high, so that the rows stay level. */
export const preparedRows = (rows: string[][]) =>
  rows.some((row) => row.some((cell) => cell.includes('<br>')))
    ? rows.map((row) =>
        row.map((cell) => (cell.includes('<br>') ? cell.replaceAll('<br>', '\n') : `${cell}\n`)),
      )
    : rows

/** A guide's table. What is too wide scrolls sideways, over a bar that shows how far. */
export function GuideTable({ headers, rows }: GuideTableProps) {
  const [offset, setOffset] = useState(0)
  const [viewWidth, setViewWidth] = useState(1)
  const [contentWidth, setContentWidth] = useState(1)
  const lines = preparedRows(rows)
  const columns: (string | undefined)[] = headers.length ? headers : (lines[0] ?? []).map(() => undefined)

  return (
    <Stack spacing="sm" testID="guide-table">
      <ScrollView
        horizontal
        testID="table-scroll-view"
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ minWidth: '100%' }}
        onLayout={({ nativeEvent }) => setViewWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        onScroll={({ nativeEvent }) => setOffset(Math.max(0, nativeEvent.contentOffset.x))}
      >
        <View row flexG testID="table" style={styles.table}>
          {columns.map((header, column) => {
            const isLast = column === columns.length - 1
            return (
              <View key={column} style={[styles.column, !isLast && styles.ruled]}>
                {header === undefined ? null : (
                  <Text variant="caption" bold textAlign="center" style={styles.cell}>
                    {header}
                  </Text>
                )}
                {lines.map((cells, row) => (
                  <Text key={row} variant="caption" textAlign="center" style={[styles.cell, styles.body]}>
                    {cells[column]}
                  </Text>
                ))}
              </View>
            )
          })}
        </View>
      </ScrollView>
      {contentWidth > viewWidth + 1 ? (
        <ProgressBar
          mode="scroll"
          contentSize={contentWidth}
          scrollPosition={viewWidth + offset}
          color={colours.brand.dark.value}
        />
      ) : null}
    </Stack>
  )
}

const rule = colours.flavours['warm-grey'].value
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: rule, backgroundColor: colours.neutral.white.value },
  column: { flexGrow: 1, flexBasis: 0, minWidth: 96 },
  ruled: { borderRightWidth: 2, borderColor: rule },
  cell: { padding: spacing.sm },
  body: { borderTopWidth: 2, borderColor: rule },
})
