import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useWindowDimensions } from 'react-native'

import type { PetType } from '@/api/contract/customers'
import type { WithLists } from '@/api/contract/with-lists'
import { Avatar, Button, colours, Stack, Text, TextButton, View } from '@/components/design-system'
import type { PetFormValues } from '@/features/my-pets/pet-form-values'
import type { CatOrDog } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'
import { logTraceToAppInsights } from '@/telemetry/telemetry'
import { useTraces } from '@/telemetry/use-traces'

import { usePressedField } from './pet-form-page'
import { useOfferedPetTypes } from './use-offered-pet-types'

type FilteredPetTypeInputProps = {
  name: string
  choosePetType: (type: WithLists<PetType>) => void
  /** Stands alone, and is chosen already. */
  preloadedPetType?: CatOrDog | undefined
}

/** Pictures of the kinds of pet. Once one is chosen it stands alone, until the others are asked for again. */
export function FilteredPetTypeInput({ name, choosePetType, preloadedPetType }: FilteredPetTypeInputProps) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const { offered, isLoading, hasNone, reload } = useOfferedPetTypes(preloadedPetType)
  const [showsAll, setShowsAll] = useState(true)
  const { control } = useFormContext<PetFormValues>()
  const { field, fieldState } = useController({ control, name: 'typeId' })
  const ref = usePressedField(field.ref)
  useTraces(() => [
    preloadedPetType
      ? 'Preloaded pet type so hiding toggle button'
      : `Not preloaded pet type so setting show toggle button to be ${!showsAll}`,
  ])
  const isChosen = (type: PetType) => type.globalPetTypeId === field.value
  const choose = (type: WithLists<PetType>) => {
    logTraceToAppInsights(`Selected avatar ${type.globalPetTypeId}`)
    choosePetType(type)
    setShowsAll(false)
  }
  const showAll = () => {
    logTraceToAppInsights('Toggling show all pet types to be true')
    setShowsAll(true)
  }
  const size = width > 300 ? 110 : 100
  const error = fieldState.error?.message
  return (
    <Stack spacing="lg" testID="pet-type-selector">
      <Text testID="my-pet-is">
        <Text bold={Boolean(name)}>{name || t('PetProfiles.myPet')}</Text> {t('PetProfiles.myPetIsA')}
      </Text>
      <View
        row
        // Where a customer is led who has chosen none.
        ref={ref}
        tabIndex={-1}
        minHeight={isLoading ? size : undefined}
        columnGap="xs"
        rowGap="lg"
        style={{ flexWrap: 'wrap', justifyContent: 'center' }}
      >
        {offered
          .filter((type) => showsAll || isChosen(type))
          .map((type) => (
            <Avatar
              key={type.globalPetTypeId}
              testID={`${type.name.trim().toLowerCase().replaceAll(' ', '-')}-avatar`}
              label={type.name}
              imageURI={type.image}
              imageScale={0.55}
              size={size}
              backgroundColor={colours.flavours['warm-grey'].value}
              isSelected={isChosen(type)}
              onPress={() => choose(type)}
            />
          ))}
      </View>
      {hasNone ? (
        <Button
          variant="outlined"
          label={t('Common.errorMessage.tryAgain')}
          onPress={reload}
          testID="reload-pet-types"
        />
      ) : null}
      {error ? (
        <Text variant="caption" color={colours.error.base.value} accessibilityRole="alert">
          {error}
        </Text>
      ) : null}
      {showsAll || preloadedPetType ? null : (
        <TextButton
          iconName="ChevronDownOutline"
          iconOnRight
          label={t('PetProfiles.showAllPetTypes')}
          onPress={showAll}
          testID="show-all-pet-types-button"
        />
      )}
    </Stack>
  )
}
