import type { Control } from 'react-hook-form'

import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { createFieldRefs, focusNextInput } from '@/components/controlled-input/field-refs'
import { Stack } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { AddressFormValues } from './use-address-form'

const fields = [
  { name: 'line1', label: 'line1', required: true },
  { name: 'line2', label: 'line2', required: false },
  { name: 'city', label: 'townCity', required: true },
  { name: 'postcode', label: 'postcode', required: true },
] as const

const addressFieldRefs = createFieldRefs(fields.map(({ name }) => name))
export const focusNextAddressField = (position: number) => focusNextInput(addressFieldRefs, position)

type AddressFieldsProps = { control: Control<AddressFormValues>; takesFocus: boolean }

/** The lines of an address, to be typed. */
export function AddressFields({ control, takesFocus }: AddressFieldsProps) {
  const { t } = useTranslation()
  return (
    <Stack spacing="lg">
      {fields.map(({ name, label, required }, position) => {
        const isLast = position === fields.length - 1
        return (
          <ControlledInput
            key={name}
            {...autofill[name]}
            control={control}
            fieldName={name}
            label={t(`AddressFormWithLookup.${label}`)}
            required={required}
            autoFocus={takesFocus && position === 0}
            autoCapitalize={isLast ? 'characters' : 'words'}
            returnKeyType={isLast ? 'done' : 'next'}
            submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
            ref={addressFieldRefs[position]}
            onSubmitEditing={() => focusNextAddressField(position)}
          />
        )
      })}
    </Stack>
  )
}
