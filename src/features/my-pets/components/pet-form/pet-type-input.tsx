/*
 * Lets the customer pick the kind of pet from a set of avatars. The kinds, the chosen one and the
 * function that changes it come in as props, while the error message is read from the form's
 * `typeId`. `showsAll` is kept here: a press on an avatar turns it off, which filters the avatars
 * down to the chosen one, and the last button turns it on again. A retry button appears when
 * `hasNoTypes` is set.
 */
import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import { Avatar, Button, colours, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { PetFormValues } from './pet-form-schema'
import type { usePetForm } from './use-pet-form'

type PetTypeInputProps = Pick<
  ReturnType<typeof usePetForm>,
  'petTypes' | 'petType' | 'choosePetType' | 'hasNoTypes' | 'reloadTypes'
> & { name: string }

/** Pictures of the kinds of pet. Once one is chosen it stands alone, until the others are asked for again. */
export function PetTypeInput({ name, petTypes, petType, choosePetType, ...types }: PetTypeInputProps) {
  const { t } = useTranslation()
  // Starts open even when a kind is chosen already, which then shows as selected among the others.
  const [showsAll, setShowsAll] = useState(true)
  const { control } = useFormContext<PetFormValues>()
  // No input here is bound to `typeId`, as the avatars write through `choosePetType`; the
  // controller serves for its message alone.
  const error = useController({ control, name: 'typeId' }).fieldState.error?.message
  const choose = (type: PetType) => {
    // Pressing the chosen kind again just folds the others away. Kinds are compared by reference,
    // here and in the filter below, so `petType` must be the very object from `petTypes`: with a
    // copy, folding would leave no avatar at all.
    if (type !== petType) choosePetType(type)
    setShowsAll(false)
  }
  return (
    <Stack spacing="lg" testID="pet-type-selector">
      <Text testID="my-pet-is">
        <Text bold={Boolean(name)}>{name || t('PetProfiles.myPet')}</Text> {t('PetProfiles.myPetIsA')}
      </Text>
      <View row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 16 }}>
        {petTypes
          .filter((type) => showsAll || type === petType)
          .map((type) => (
            <Avatar
              key={type.globalPetTypeId}
              testID={`${type.name.toLowerCase().replaceAll(' ', '-')}-avatar`}
              label={type.name}
              imageURI={type.image}
              size={96}
              backgroundColor={colours.flavours['off-white'].value}
              isSelected={type === petType}
              onPress={() => choose(type)}
            />
          ))}
      </View>
      {types.hasNoTypes ? (
        <Button
          variant="outlined"
          label={t('Common.errorMessage.tryAgain')}
          onPress={types.reloadTypes}
          testID="reload-pet-types"
        />
      ) : null}
      {error ? (
        <Text variant="caption" color={colours.error.base.value} accessibilityRole="alert">
          {error}
        </Text>
      ) : null}
      {showsAll ? null : (
        <Button
          variant="ghost"
          size="small"
          underline
          iconName="ChevronDownOutline"
          iconOnRight
          label={t('PetProfiles.showAllPetTypes')}
          onPress={() => setShowsAll(true)}
          testID="show-all-pet-types-button"
        />
      )}
    </Stack>
  )
}
