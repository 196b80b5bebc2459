import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { spacing, Text, View } from '@/components/design-system'
import { moreInfo } from '@/features/grooming/grooming-data'
import { useTranslation } from '@/i18n/use-translation'

/** Which dogs are of which size. */
export function MoreInfo() {
  const { t } = useTranslation()
  return (
    <BottomSheet
      id="dog-services-more-info"
      snapPoint={63}
      header={{ title: t('Grooming.Landing.Services.MoreInfoSheet.title'), fontWeight: 'bold' }}
    >
      <ScrollView
        contentContainerStyle={{
          paddingHorizontal: spacing.xxl,
          paddingBottom: spacing.jumbo,
          gap: spacing.md,
        }}
      >
        {moreInfo.map(({ dogType, breedExamples }) => (
          <View key={dogType}>
            <Text bold>{dogType}</Text>
            <Text medium>{t('Grooming.Landing.Services.MoreInfoSheet.examplesTitle')}</Text>
            <Text>{breedExamples}</Text>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}
