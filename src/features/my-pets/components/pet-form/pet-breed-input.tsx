import { useState } from 'react'
import { useController, useFormContext, useWatch } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { colours, Combobox, Stack, Text } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'

import { PetQuestion } from './pet-question'

const breed = { word: 'breed', search: 'searchForPetBreed' }
const species = { word: 'species', search: 'searchForPetSpecies' }
/** Kinds of pet that know no mixed breeds, and what is asked for instead. */
const wordsOf: Partial<Record<string, typeof breed>> = {
  Bird: breed,
  Reptile: species,
  'Small Animal': species,
  Fish: { word: 'waterType', search: 'searchForWaterType' },
}

export function PetBreedInput({ name, petType }: { name: string; petType: WithLists<PetType> }) {
  const { t } = useTranslation()
  const { control, setValue } = useFormContext<PetFormValues>()
  const { field, fieldState } = useController({ control, name: 'breed.id' })
  const shown = useWatch({ control, name: 'breed.name' }) ?? ''
  const { word, search } = wordsOf[petType.name] ?? breed
  const [isTyping, setIsTyping] = useState(false)
  const findNamed = (text: string) =>
    petType.breeds.find((option) => option.name.toLowerCase() === text.trim().toLowerCase())
  /** A text that names no breed has no id. */
  const write = (id: string, breedName: string) => {
    setValue('breed.name', breedName)
    field.onChange(id)
  }
  // A chosen breed opens the whole list again, to choose another.
  const text = field.value && !isTyping ? '' : shown.trim().toLowerCase()
  const filtered = petType.breeds.filter((option) => option.name.toLowerCase().includes(text))
  const options = filtered.map((option) => ({
    label: option.name,
    value: option.id,
    onPress: () => {
      logTraceToAppInsights(`Customer selected ${option.name}`)
      setIsTyping(false)
      write(option.id, option.name)
    },
  }))
  useTraces(() => {
    // A breed that is only typed may be any text.
    const chosen = petType.breeds.find(({ id }) => id === field.value)
    return [
      `Breed input pet types from BE - ${JSON.stringify(petType, null, 2)}`,
      `Pet breeds for type: ${JSON.stringify(petType.breeds, null, 2)}`,
      `Filtered breeds - ${JSON.stringify(filtered, null, 2)}`,
      `Filtered combobox options - ${JSON.stringify(options)}`,
      `Breed name in form - ${chosen?.name ?? 'none'}`,
      `Breed in form - ${JSON.stringify(chosen ?? null)}`,
      chosen && 'Breed name has been set, showing breed input visible',
    ]
  })
  return (
    <Stack spacing="md" testID="pet-breed-selector">
      <PetQuestion
        i18nKey="PetProfiles.whatBreedIsPet"
        petName={name}
        values={{
          breedOrSpecies: t(`PetProfiles.${word}`),
          petName: `${name || t('PetProfiles.myPet')}:`,
        }}
        testID={word === 'species' ? 'my-pets-species' : 'my-pets-breed'}
      />
      <Combobox
        required
        ref={field.ref}
        testID="breed-combobox"
        label={t(`PetProfiles.${search}`)}
        accessibilityLabel={t(`PetProfiles.${search}`)}
        autoCapitalize="words"
        backgroundColor={colours.neutral.white.value}
        valueLengthBeforeSuggestions={0}
        value={shown}
        error={fieldState.error?.message}
        options={options}
        // Not when it is left: the list would grow under whatever is being pressed.
        onFocus={() => setIsTyping(false)}
        onBlur={() => {
          const named = findNamed(shown)
          if (named) write(named.id, named.name)
          field.onBlur()
        }}
        onChangeText={(typed) => {
          logTraceToAppInsights(typed ? 'Customer typed into breed input' : 'Customer cleared breed input')
          setIsTyping(true)
          write(findNamed(typed)?.id ?? '', typed)
        }}
      />
      {wordsOf[petType.name] ? null : (
        <Text variant="legal" light testID="mixed-breed-helper">
          <Trans
            i18nKey="PetProfiles.crossMixedBreedHelperText"
            components={{ BoldText: <Text variant="legal" bold /> }}
          />
        </Text>
      )}
    </Stack>
  )
}
