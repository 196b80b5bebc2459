import { Pressable } from 'react-native'

import { colours, Image, spacing, Text } from '@/components/design-system'
import type { BookingsNavigationItem } from '@/features/content/content-mappers'

type PetCareFamilyItemProps = {
  option: BookingsNavigationItem
  isSelected: boolean
  onPress: () => void
}

/** One service, to choose. */
export const PetCareFamilyItem = ({ option, isSelected, onPress }: PetCareFamilyItemProps) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={({ pressed }) => ({
      alignItems: 'center',
      // Three of them fit beside each other on a phone.
      paddingHorizontal: 4,
      gap: spacing.xl,
      opacity: pressed ? 0.7 : 1,
    })}
  >
    <Image
      source={isSelected ? option.imageSelected : option.imageOutline}
      style={{ width: 120, height: 120 }}
      contentFit="contain"
    />
    <Text
      variant="heading_3"
      bold={isSelected}
      medium={!isSelected}
      underline={isSelected}
      color={isSelected ? colours.brand.hover.value : colours.brand.dark.value}
    >
      {option.label}
    </Text>
  </Pressable>
)
