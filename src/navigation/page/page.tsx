import type { ReactNode } from 'react'

import { View } from '@/components/design-system'

/** The box of one screen below its header: what lies over the screen ends there. */
export const Page = ({ children }: { name: string; children: ReactNode }) => <View flex>{children}</View>

export const SkipLink = () => null
