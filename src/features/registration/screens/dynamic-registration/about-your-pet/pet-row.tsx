import type { CustomerPet } from '@/api/contract/customers'
import { Avatar, colours, Text, View } from '@/components/design-system'
import { useGetPetTypesQuery } from '@/features/account/account-api'

export function PetRow({ pet }: { pet: CustomerPet }) {
  const { data } = useGetPetTypesQuery()
  const type = data?.petTypes.find(({ globalPetTypeId }) => globalPetTypeId === pet.typeId)
  const breed = type?.breeds.find(({ id }) => id === pet.breedId)
  return (
    <View
      row
      centerV
      padding="md"
      borderRadius={16}
      bgColor={colours.flavours['off-white'].value}
      style={{ gap: 16 }}
    >
      <Avatar
        size={56}

        imageURI={type?.image}
        backgroundColor={colours.neutral.white.value}
      />
      <View flex>
        <Text bold>{pet.name}</Text>
        <Text variant="caption">
          {[breed?.name ?? type?.name, pet.displayAge].filter(Boolean).join(', ')}
        </Text>
      </View>
    </View>
  )
}
