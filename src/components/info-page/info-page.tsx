import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewInstance } from 'react-native'

import { colours, columnWidths, spacing, View } from '@/components/design-system'

type InfoPageProps = { testID: string; ref?: Ref<ScrollViewInstance>; children: ReactNode }

/** A page that informs: bands of words and pictures, one under the other. */
export const InfoPage = ({ testID, ref, children }: InfoPageProps) => (
  <ScrollView
    ref={ref}
    testID={testID}
    style={{ flex: 1, backgroundColor: colours.neutral.white.value }}
    contentContainerStyle={{ paddingBottom: spacing.mega }}
  >
    {children}
  </ScrollView>
)

type BandProps = {
  /** Runs through to the window's edges, while the content keeps to its column. */
  colour?: string
  /** The space between the parts. */
  gap?: number
  /** For a row to swipe through: it brings its own, and is wider than what is read. */
  noPadding?: boolean
  centred?: boolean
  testID?: string
  children: ReactNode
}

/** One band of such a page. */
export const Band = ({ colour, gap = spacing.xl, noPadding, centred, testID, children }: BandProps) => (
  <View bgColor={colour} paddingVertical="mega" testID={testID}>
    <View
      fullWidth
      maxWidth={noPadding ? columnWidths.shop : columnWidths.page}
      alignSelf="center"
      paddingHorizontal={noPadding ? 'zero' : 'lg'}
      alignItems={centred ? 'center' : undefined}
      style={{ gap }}
    >
      {children}
    </View>
  </View>
)
