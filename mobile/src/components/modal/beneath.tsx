import type { ReactNode } from 'react'
import { View } from 'react-native'

type BeneathProps = { isCovered: boolean; children: ReactNode }

/** What a layer lies over. iOS takes the layer's word for being modal; Android has to be told here. */
export const Beneath = ({ isCovered, children }: BeneathProps) => (
  <View
    // Else it is there only while it says something, and everything in it would move house.
    collapsable={false}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    style={{ flex: 1 }}
  >
    {children}
  </View>
)
