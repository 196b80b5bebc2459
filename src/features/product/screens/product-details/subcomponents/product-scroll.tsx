import type { ComponentProps, ReactNode } from 'react'
import { Platform, ScrollView, StyleSheet } from 'react-native'

import { colours, columnWidths, View } from '@/components/design-system'

import { useIsSideBySide } from '../hooks/use-is-side-by-side'

type ProductScrollProps = {
  scrollRef: ComponentProps<typeof ScrollView>['ref']
  /** Stands over the page's column. */
  top?: ReactNode
  picture: ReactNode
  /** What the product is and costs, and everything up to the basket. */
  choices: ReactNode
  /** What there is to read further down. */
  children: ReactNode
  testID: string
}

/** The scrolling frame of a product page. */
export function ProductScroll({ scrollRef, top, picture, choices, children, testID }: ProductScrollProps) {
  const isSideBySide = useIsSideBySide()
  const part = isSideBySide && styles.half
  return (
    <ScrollView
      ref={scrollRef}
      nestedScrollEnabled
      style={styles.screen}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {top}
      <View testID={testID}>
        <View style={[styles.column, isSideBySide && styles.sideBySide]}>
          <View center height={isSideBySide ? 480 : 300} style={[part, isSideBySide && staysInSight]}>
            {picture}
          </View>
          <View style={part}>{choices}</View>
        </View>
        {children}
      </View>
    </ScrollView>
  )
}

/** In a browser, a part beside a longer one stays in sight while that goes by. */
export const staysInSight: object = Platform.OS === 'web' ? { position: 'sticky', top: 0, bottom: 0 } : {}

/** The page's own column, for what stands under the choices. */
export const readingColumn = { width: '100%', maxWidth: columnWidths.page, alignSelf: 'center' } as const

const styles = StyleSheet.create({
  screen: { backgroundColor: colours.neutral.white.value },
  column: readingColumn,
  sideBySide: { flexDirection: 'row', maxWidth: columnWidths.shop, paddingBottom: 24 },
  half: { width: '50%' },
})
