import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { colours, ProgressBar, spacing, Stack, Text, View } from '@/components/design-system'

type GuideTableProps = { headers: string[]; rows: string[][] }

/** One broken cell makes all cells of the table two lines high, so that the rows stay level. */
const preparedRows = (rows: string[][]) =>
  rows.some((row) => row.some((cell) => cell.includes('<br>')))
    ? rows.map((row) =>
        row.map((cell) => (cell.includes('<br>') ? cell.replaceAll('<br>', '\n') : `${cell}\n`)),
      )
    : rows

/** Columns narrower than this would break words. */
const narrowest = 80

/** A guide's table. What is too wide scrolls sideways, over a bar that shows how far. */
export function GuideTable({ headers, rows }: GuideTableProps) {
  const [offset, setOffset] = useState(0)
  const [viewWidth, setViewWidth] = useState(1)
  const [contentWidth, setContentWidth] = useState(1)
  const lines = preparedRows(rows)
  const columns = headers.length || (lines[0]?.length ?? 0)
  // The frame takes a point on either side.
  const width = Math.max(narrowest, (viewWidth - 2) / columns)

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
        <View testID="table" style={styles.table}>
          {[...(headers.length ? [headers] : []), ...lines].map((cells, row) => (
            <View key={row} row alignItems="stretch" style={row > 0 && styles.nextRow}>
              {cells.slice(0, columns).map((cell, column) => (
                <Text
                  key={column}
                  variant="caption"
                  bold={row === 0 && headers.length > 0}
                  textAlign="center"
                  style={[styles.cell, { width }, column < columns - 1 && styles.ruled]}
                >
                  {cell}
                </Text>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      {contentWidth > viewWidth + 1 ? (
        <ProgressBar
          mode="scroll"
          accessibilityLabel="Place in the table"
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
  nextRow: { borderTopWidth: 2, borderColor: rule },
  ruled: { borderRightWidth: 2, borderColor: rule },
  cell: { padding: spacing.sm },
})
