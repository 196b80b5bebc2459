import type { ReactNode } from 'react'

import { Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { CharityCombobox } from './charity-combobox'
import type { useVipCharitySettings } from './use-vip-charity-settings'

type StoreAndCharityFieldsProps = {
  settings: ReturnType<typeof useVipCharitySettings>
  /** Stands over the text about charities. */
  aboutCharities?: ReactNode
}

/** The two choices of a member, each with what it is good for. */
export function StoreAndCharityFields({ settings, aboutCharities }: StoreAndCharityFieldsProps) {
  const { under } = useTranslation()
  const say = under('CharityLifelines')
  const heading = (key: 'chooseStoreHeader' | 'preferredCharityHeader') => (
    <Text type="brand" variant="heading_3" accessibilityRole="header">
      {say(key)}
    </Text>
  )
  return (
    <Stack spacing="mega">
      <Stack spacing="md">
        {heading('chooseStoreHeader')}
        <Text>{say('chooseStoreDescription')}</Text>
        <Text medium>{say('chooseStoreControlLabel')}</Text>
        <CharityCombobox
          form={settings.form}
          name="store"
          label={say('chooseStoreControlPlaceholder')}
          options={settings.stores}
          noResultsText={say(settings.storesFailed ? 'errors.errorLoadingStores' : 'noStoresPlaceholder')}
        />
        <Text variant="legal" light>
          {say('chooseStoreControlTip')}
        </Text>
      </Stack>
      <Stack spacing="md">
        {heading('preferredCharityHeader')}
        {aboutCharities}
        <Text>{say('preferredCharityDescription')}</Text>
        <Text medium>
          {say(settings.preferredCharity ? 'chooseCharityControlLabel' : 'chooseCharityControlLabelOptional')}
        </Text>
        <CharityCombobox
          form={settings.form}
          name="charity"
          label={say('chooseCharityControlPlaceholder')}
          options={settings.charities}
          noResultsText={say(
            settings.charitiesFailed ? 'errors.errorLoadingCharities' : 'noCharitiesPlaceholder',
          )}
        />
      </Stack>
    </Stack>
  )
}
