import { useController, useFormContext } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import { colours, Combobox, Stack, Text } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import type { PetFormValues } from './pet-form-schema'

const breed = { word: 'breed', search: 'searchForPetBreed' }
const species = { word: 'species', search: 'searchForPetSpecies' }
const wordsOf: Partial<Record<string, typeof breed>> = {
  Reptile: species,
  'Small Animal': species,
  Fish: { word: 'waterType', search: 'searchForWaterType' },
}

export function PetBreedInput({ name, petType }: { name: string; petType: PetType }) {
  const { t } = useTranslation()
  const { control, setValue } = useFormContext<PetFormValues>()
  const { field, fieldState } = useController({ control, name: 'breedName' })
  const { word, search } = wordsOf[petType.name] ?? breed
  const text = field.value.toLowerCase()
  const write = (id: string, breedName: string) => {
    setValue('breedId', id)
    field.onChange(breedName)
  }
  return (
    <Stack spacing="md" testID="pet-breed-selector">
      <Text>
        <Trans
          i18nKey="PetProfiles.whatBreedIsPet"
          values={{ breedOrSpecies: t(`PetProfiles.${word}`), petName: `${name || t('PetProfiles.myPet')}:` }}
          components={{ BoldText: <Text bold /> }}
        />
      </Text>
      <Combobox
        required
        ref={field.ref}
        testID="breed-combobox"
        label={t(`PetProfiles.${search}`)}
        accessibilityLabel={t(`PetProfiles.${search}`)}
        backgroundColor={colours.neutral.white.value}
        valueLengthBeforeSuggestions={0}
        value={field.value}
        error={fieldState.error?.message}
        options={petType.breeds
          .filter((option) => option.name.toLowerCase().includes(text))
          .map((option) => ({
            label: option.name,
            value: option.id,
            onPress: () => write(option.id, option.name),
          }))}
        onBlur={field.onBlur}
        onChangeText={(typed) => write('', typed)}
      />
      {petType.name === 'Dog' || petType.name === 'Cat' ? (
        <Text variant="legal" light testID="mixed-breed-helper">
          <Trans
            i18nKey="PetProfiles.crossMixedBreedHelperText"
            components={{ BoldText: <Text variant="legal" bold /> }}
          />
        </Text>
      ) : null}
    </Stack>
  )
}
