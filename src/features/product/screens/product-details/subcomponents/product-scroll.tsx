import type { ComponentProps, ReactNode } from 'react'
import { Platform, ScrollView, StyleSheet } from 'react-native'

import { colours, columnOf, spacing, View } from '@/components/design-system'

import { useIsSideBySide } from '../hooks/use-is-side-by-side'

type ProductScrollProps = {
  scrollRef: ComponentProps<typeof ScrollView>['ref']
  /** Stands over the page's column. */
  top?: ReactNode
  picture: ReactNode
  /** What the product is and costs. */
  heading: ReactNode
  /** Everything that is chosen, up to the basket. */
  choices: ReactNode
  /** What there is to read further down. */
  children: ReactNode
  testID: string
}

/** The scrolling frame of a product page. */
export function ProductScroll({
  scrollRef,
  top,
  picture,
  heading,
  choices,
  children,
  testID,
}: ProductScrollProps) {
  const isSideBySide = useIsSideBySide()
  const part = isSideBySide && styles.half
  return (
    <ScrollView
      ref={scrollRef}
      nestedScrollEnabled
      style={[styles.screen, isSideBySide && clearOfBar]}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {top}
      <View testID={testID}>
        <View style={isSideBySide && styles.sideBySide}>
          <View center height={isSideBySide ? 480 : 300} style={[part, isSideBySide && staysInSight]}>
            {picture}
          </View>
          <View style={part}>
            <View padding="md" style={[columnOf('page'), { gap: spacing.lg }]}>
              {heading}
            </View>
            <View bgColor={colours.neutral.snow.value}>
              <View column="page">{choices}</View>
            </View>
          </View>
        </View>
        {children}
      </View>
    </ScrollView>
  )
}

/** In a browser, a part beside a longer one stays in sight while that goes by. */
export const staysInSight: object = Platform.OS === 'web' ? { position: 'sticky', top: 0, bottom: 0 } : {}

/** What the keyboard reaches comes to rest above the bar with the button that stays in sight. */
const clearOfBar: object = { scrollPaddingBottom: 96 }

const styles = StyleSheet.create({
  screen: { backgroundColor: colours.neutral.white.value },
  sideBySide: { ...columnOf('shop'), flexDirection: 'row', paddingBottom: 24 },
  half: { width: '50%' },
})
