import { useDrawerStatus } from '@react-navigation/drawer'
import type { ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'

import { View } from '@/components/design-system'

/** A side menu takes part in the page only while it is open, also when its code is missing. */
export function WhileOpen({ children }: { children: ReactNode }) {
  const isClosed = useDrawerStatus() !== 'open'
  return (
    <View flex style={Platform.OS === 'web' && isClosed && styles.closed}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // A closed menu stays visible until it has slid away. Then the keyboard must not reach it.
  closed: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '0.3s' } as object,
})
