import { useController, type UseFormReturn } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { colours, Combobox, Text, useSteady, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { CharityFormValues } from './use-charity-form'

type CharityComboboxProps = {
  form: UseFormReturn<CharityFormValues>
  name: keyof CharityFormValues
  label: string
  options: { id: string; name: string }[]
  /** Stands under the field when nothing matches. */
  noResultsText: string
}

const plain = (text: string) => text.trim().toLowerCase()

/** Narrows its charities or stores to what is typed. One counts as chosen when it is picked, or named in full. */
export function CharityCombobox({ form, name, label, options, noResultsText }: CharityComboboxProps) {
  const { t } = useTranslation()
  const { field, fieldState } = useController({ control: form.control, name })
  const change = (value: CharityFormValues[typeof name]) => {
    field.onChange(value)
    // What was said of the last choice says nothing of this one.
    form.clearErrors(name)
  }
  const error = useSteady(fieldState.error?.message)
  const text = field.value.name ?? ''
  const found = options.filter((option) => plain(option.name).includes(plain(text)))
  return (
    <View>
      <Combobox
        ref={field.ref}
        testID={`${name}-picker`}
        label={label || t('Common.search')}
        accessibilityLabel={label || t('Common.search')}
        backgroundColor={colours.neutral.white.value}
        valueLengthBeforeSuggestions={0}
        value={text}
        options={found.map((option) => ({
          label: option.name,
          value: option.id,
          onPress: ({ byKey }) => {
            // Whoever has keys goes on from this field.
            if (!byKey) Keyboard.dismiss()
            change(option)
          },
        }))}
        error={error}
        onFocus={() => form.clearErrors(name)}
        onBlur={field.onBlur}
        onChangeText={(typed) => {
          const named = options.find((option) => plain(option.name) === plain(typed))
          change({ ...named, name: typed })
        }}
      />
      {text && found.length === 0 && !error ? (
        <View padding="md" aria-live="polite">
          <Text variant="caption" testID="charity-combobox-no-results">
            {noResultsText}
          </Text>
        </View>
      ) : null}
    </View>
  )
}
