import { useController } from 'react-hook-form'
import type { LayoutChangeEvent } from 'react-native'

import type { LookupAddress } from '@/api/contract/checkout'
import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { CheckBox, Stack, Text, type CheckBoxProps } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { AddressCombobox } from './address-combobox'
import { AddressFields } from './address-fields'
import { useAddressFormWithLookup } from './use-address-form-with-lookup'

export type AddressFormWithLookupProps = {
  onAddressSelection?: ((address: LookupAddress) => void) | undefined
  /** Runs when the person turns from the lookup to typing, or back. */
  onAddressReset?: (() => void) | undefined
  onOptionsShow?: ((event: LayoutChangeEvent) => void) | undefined
  checkboxMode?: 'save for future use' | 'save as default' | 'hidden' | undefined
  checkboxProps?: Partial<CheckBoxProps> | undefined
}

const checkboxTexts = {
  'save for future use': { label: 'Common.saveForFuture', spoken: 'saveAddressDetails' },
  'save as default': { label: 'Addresses.saveAsDefault', spoken: 'saveAsDefault' },
} as const

/** The address part of the form around it: looked up by postcode, or typed. */
export function AddressFormWithLookup({
  onOptionsShow,
  checkboxMode = 'save for future use',
  checkboxProps,
  ...callbacks
}: AddressFormWithLookupProps) {
  const { t } = useTranslation()
  const isSignedIn = useIsSignedIn()
  const { control, isAddressFormDisplayed, ...form } = useAddressFormWithLookup(callbacks)
  const { field } = useController({ control, name: 'checkbox' })
  const texts = checkboxMode === 'hidden' ? undefined : checkboxTexts[checkboxMode]
  return (
    <Stack spacing="lg" testID="address-form-with-lookup-container">
      {isAddressFormDisplayed ? (
        <AddressFields control={control} takesFocus={form.takesFocus} />
      ) : (
        <AddressCombobox onAddressSelection={form.handleAddressSelection} onOptionsShow={onOptionsShow} />
      )}
      <Text
        variant="legal"
        underline
        role="button"
        testID="address-form-switch-text-pressable"
        onPress={form.handleViewSwitchTextPress}
      >
        {t(
          isAddressFormDisplayed
            ? 'AddressFormWithLookup.searchForAnotherAddress'
            : 'AddressFormWithLookup.enterAddressManually',
        )}
      </Text>
      {isSignedIn && isAddressFormDisplayed && texts ? (
        <CheckBox
          variant="caption"
          label={t(texts.label)}
          accessibilityLabel={t(`AddressFormWithLookup.A11y.${texts.spoken}`)}
          checked={Boolean(field.value)}
          onPress={() => field.onChange(!field.value)}
          {...checkboxProps}
        />
      ) : null}
    </Stack>
  )
}
