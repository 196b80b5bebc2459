import { useController, useFormContext } from 'react-hook-form'
import type { LayoutChangeEvent } from 'react-native'

import type { LookupAddress } from '@/api/contract/checkout'
import { autofill } from '@/components/controlled-input/autofill'
import { colours, Combobox, Stack, Text, useSteady } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { useAddressCombobox } from './use-address-combobox'
import type { AddressFormValues } from './use-address-form'

type AddressComboboxProps = {
  onAddressSelection: (address: LookupAddress) => void
  onOptionsShow?: ((event: LayoutChangeEvent) => void) | undefined
}

/** Finds an address by its postcode. What is typed here isn't part of the form: only a picked address is. */
export function AddressCombobox({ onAddressSelection, onOptionsShow }: AddressComboboxProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<AddressFormValues>()
  const { field, fieldState } = useController({ control, name: 'line1' })
  const lookup = useAddressCombobox(onAddressSelection)
  const isMissing = useSteady(fieldState.error !== undefined)
  const isEmpty = lookup.addressValue === ''
  const hasOptions = lookup.comboboxOptions.length > 0
  return (
    <Stack spacing="xs">
      <Combobox
        {...autofill.postcode}
        ref={field.ref}
        testID="address-combobox"
        label={t('AddressCombobox.enterAPostcode')}
        accessibilityLabel={t('AddressCombobox.A11y.searchAddresses')}
        required
        autoCapitalize="characters"
        backgroundColor={colours.neutral.white.value}
        value={lookup.addressValue}
        error={
          lookup.lookupMessage ?? (isMissing && isEmpty ? t('Validation.pleaseEnterAPostcode') : undefined)
        }
        loading={lookup.loading}
        options={lookup.comboboxOptions}
        optionsDisplayMode="always"
        onOptionsShow={onOptionsShow}
        onBlur={field.onBlur}
        onChangeText={(text) => void lookup.onChangeText(text)}
      />
      {/* The field's own message is hidden while its list is open. */}
      {isMissing && !isEmpty && !lookup.loading && (hasOptions || !lookup.lookupMessage) ? (
        <Text variant="legal" role="alert" color={colours.error.base.value}>
          {t('AddressCombobox.chooseAnAddress')}
        </Text>
      ) : null}
    </Stack>
  )
}
