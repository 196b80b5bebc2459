import { ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, Stack, Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

const texts = 'CreateHealthPlan.PetProfile.HowToWeighMyPet'

/** How to weigh a dog or a cat at home. */
export function PetWeightSheet({ payload }: { payload?: { petType?: string } }) {
  const { t } = useTranslation()
  const isDog = payload?.petType === 'Dog'
  return (
    <BottomSheet id="pet-weight-sheet" header={{ title: t(`${texts}.title`), fontWeight: 'bold' }}>
      <ScrollView
        contentContainerStyle={{
          padding: 24,
          paddingBottom: 48,
          borderTopWidth: 1,
          borderColor: colours.neutral.smoke.value,
        }}
      >
        <Stack spacing="lg">
          <Text variant="subheading">{t(`${texts}.subtitle`)}</Text>
          {[1, 2, 3].map((step) => (
            <Text key={step}>
              <Trans
                i18nKey={`${texts}.${isDog ? 'stepsForDogs' : 'stepsForCats'}.${step}`}
                components={{ Bold: <Text bold /> }}
              />
            </Text>
          ))}
          {isDog ? <Text variant="caption">{t(`${texts}.disclaimer`)}</Text> : null}
        </Stack>
      </ScrollView>
    </BottomSheet>
  )
}
