import type { ReactNode } from 'react'
import { View } from 'react-native'

/** A browser sees to gestures and the keyboard itself. */
export const AppFrame = ({ children }: { children: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>
