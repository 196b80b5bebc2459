import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import {
  Button,
  columnWidths,
  Icon,
  KeyboardScrollView,
  Skeleton,
  Stack,
  useToast,
  View,
} from '@/components/design-system'
import { StoreAndCharityFields } from '@/features/registration/components/preferred-store-and-charity/store-and-charity-fields'
import { useVipCharitySettings } from '@/features/registration/components/preferred-store-and-charity/use-vip-charity-settings'
import { useTranslation } from '@/i18n/use-translation'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { charityLifelinesSkeleton } from '../skeletons'
import type { StepProps } from '../types'
import { DonationTotal } from './donation-total'

/** The store nearest to a new member's heart, and the charity that their shopping helps. */
export function CharityLifelines({ onStepSubmit }: StepProps) {
  const { under } = useTranslation()
  const say = under('CharityLifelines')
  const toast = useToast()
  const scrollRef = useRef<ScrollViewInstance>(null)
  const settings = useVipCharitySettings(onStepSubmit, true)
  const { handleSubmit } = settings.form

  const save = () =>
    settings.submitForm().catch(() => toast.show({ message: say('settings.updateError'), variant: 'error' }))
  const submit = () =>
    handleSubmit(save, ({ store }) => {
      if (store) scrollRef.current?.scrollTo({ y: 0, animated: true })
    })().catch(logErrorToAppInsights)

  return (
    <KeyboardScrollView ref={scrollRef} verticalOffset={220} testID="charity-lifelines-scrollview">
      <View
        fullWidth
        maxWidth={columnWidths.form}
        padding="lg"
        paddingBottom="jumbo"
        style={{ alignSelf: 'center' }}
      >
        <Skeleton isLoading={settings.isInitialising} layout={charityLifelinesSkeleton}>
          <Stack spacing="mega" testID="charity-lifelines-button-stack">
            <StoreAndCharityFields
              settings={settings}
              aboutCharities={
                <>
                  <View center>
                    <Icon name="PreferredCharity" width={165} height={165} />
                  </View>
                  <DonationTotal total={settings.charityDonationTotal} />
                </>
              }
            />
            <Button
              label={say('continue')}
              accessibilityLabel={say('a11y.continue')}
              loading={settings.submitting}
              onPress={() => void submit()}
            />
          </Stack>
        </Skeleton>
      </View>
    </KeyboardScrollView>
  )
}
