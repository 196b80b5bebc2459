/*
 * Draws a pet's picture, name and age in a row, with a button to the edit screen on request. A
 * photo wins over the drawing and fills the avatar, while the drawing is scaled to 0.7. The edit
 * screen receives the whole `pet` as its parameter. The tile is memoised and compares its props by
 * reference, so a changed pet must arrive as a new object to be drawn again.
 */
import { memo } from 'react'

import type { CustomerPet } from '@/api/contract/customers'
import { Avatar, colours, Text, TextButton, View } from '@/components/design-system'
import { usePetPicture } from '@/features/my-pets/use-pet-picture'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

/**
 * The edit button is left out unless asked for. Its accessibility label ends with the pet's name,
 * so that the buttons of several tiles can be told apart.
 */
type PetTileProps = { pet: CustomerPet; showEditButton?: boolean }

/** One pet with its photo, or else the drawing of its kind. */
export const PetTile = memo(function PetTile({ pet, showEditButton = false }: PetTileProps) {
  const { t } = useTranslation()
  const open = useOpen()
  const { photo, drawing } = usePetPicture(pet)
  return (
    <View
      row
      centerV
      padding="lg"
      borderRadius={4}
      borderWidth={1}
      borderColor={colours.neutral.smoke.value}
      bgColor={colours.neutral.white.value}
      testID="pet-tile"
      gap="lg"
    >
      <Avatar
        size={64}
        imageURI={photo ?? drawing}
        imageScale={photo ? 1 : 0.7}
        backgroundColor={colours.flavours['warm-grey'].value}
      />
      <View flex>
        <Text variant="subheading">{pet.name}</Text>
        <Text variant="caption" testID="pet-age">
          {pet.displayAge}
        </Text>
      </View>
      {showEditButton ? (
        <TextButton
          theme="black"
          fullWidth={false}
          iconName="EditOutline"
          iconOnRight
          iconProps={{ width: 18, height: 18 }}
          label={t('MyPetsLandingScreen.edit')}
          accessibilityLabel={`${t('PetProfiles.a11y.petTile.editPetButton')}, ${pet.name}`}
          onPress={() => open('EditPetProfileScreen', { pet })}
          style={{ alignSelf: 'flex-start' }}
        />
      ) : null}
    </View>
  )
})
