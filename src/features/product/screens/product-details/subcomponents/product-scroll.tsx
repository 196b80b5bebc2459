import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { colours, View } from '@/components/design-system'

type ProductScrollProps = {
  scrollRef: ComponentProps<typeof ScrollView>['ref']
  /** Stands over the page's column. */
  top?: ReactNode
  testID: string
  children: ReactNode
}

/** The scrolling column of a product page, no wider than is good to read. */
export const ProductScroll = ({ scrollRef, top, testID, children }: ProductScrollProps) => (
  <ScrollView
    ref={scrollRef}
    nestedScrollEnabled
    style={styles.screen}
    contentContainerStyle={{ flexGrow: 1 }}
  >
    {top}
    <View testID={testID} style={styles.column}>
      {children}
    </View>
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colours.neutral.white.value },
  column: { width: '100%', maxWidth: 768, alignSelf: 'center' },
})
