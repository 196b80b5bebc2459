import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { colours, Stack } from '@/components/design-system'

/** The plain page of the developers' tools. */
export const ToolPage = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={{ backgroundColor: colours.neutral.white.value }}
    contentContainerStyle={{ width: '100%', maxWidth: 480, alignSelf: 'center' }}
  >
    <Stack spacing="lg" padding="lg">
      {children}
    </Stack>
  </ScrollView>
)
