import { ScrollView } from 'react-native'

import type { CopyModal } from '@/api/contract/content'
import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { Stack, Text } from '@/components/design-system'

type MarketingConsentReadMoreProps = { payload?: { modalContent?: CopyModal } }

export function MarketingConsentReadMore({ payload }: MarketingConsentReadMoreProps) {
  const { heading = '', children = [] } = payload?.modalContent?.copy ?? {}
  return (
    <BottomSheet id="marketing-consent-read-more" header={{ title: heading, fontWeight: 'bold' }}>
      <ScrollView contentContainerStyle={{ padding: 24 }} testID="marketing-consent-read-more-content">
        <Stack spacing="xxl">
          {children
            .filter(({ bodyText }) => bodyText)
            .slice(0, 2)
            .map(({ bodyText }) => (
              <Text key={bodyText}>{bodyText}</Text>
            ))}
        </Stack>
      </ScrollView>
    </BottomSheet>
  )
}
