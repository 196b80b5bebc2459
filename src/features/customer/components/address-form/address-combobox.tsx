import { useController, useFormContext } from 'react-hook-form'
import type { LayoutChangeEvent } from 'react-native'

import type { LookupAddress } from '@/api/contract/checkout'
import { autofill } from '@/components/controlled-input/autofill'
import { colours, Combobox } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { useAddressCombobox } from './use-address-combobox'
import type { AddressFormValues } from './use-address-form'

type AddressComboboxProps = {
  onAddressSelection: (address: LookupAddress) => void
  onOptionsShow?: ((event: LayoutChangeEvent) => void) | undefined
}

/** Finds an address by its postcode. */
export function AddressCombobox({ onAddressSelection, onOptionsShow }: AddressComboboxProps) {
  const { t } = useTranslation()
  const { control } = useFormContext<AddressFormValues>()
  const { field, fieldState } = useController({ control, name: 'postcode' })
  const lookup = useAddressCombobox(onAddressSelection)
  return (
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
      error={lookup.lookupMessage ?? fieldState.error?.message}
      loading={lookup.loading}
      options={lookup.comboboxOptions}
      optionsDisplayMode="always"
      onOptionsShow={onOptionsShow}
      onBlur={field.onBlur}
      onChangeText={(text) => {
        field.onChange(text)
        void lookup.onChangeText(text)
      }}
    />
  )
}
