import { useState } from 'react'

import type { CustomerPet } from '@/api/contract/customers'
import {
  AnimatedView,
  animationStyles,
  colours,
  IconButton,
  Text,
  TextButton,
  View,
} from '@/components/design-system'
import { isCatOrDogTypeId } from '@/features/my-pets/pet-types'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { copyText } from '@/platform/clipboard'

const white = colours.neutral.white.value
const longestName = 20

type IconProps = { iconName: 'ArrowLeftOutline' | 'ArrowRightOutline' | 'PlusOutline'; label: string }

const RoundButton = ({ iconName, label, onPress }: IconProps & { onPress: () => void }) => (
  <IconButton
    iconName={iconName}
    accessibilityLabel={label}
    iconProps={{ width: 16, height: 16, color: white }}
    hitSlop={20}
    onPress={onPress}
    testID={`icon-${iconName.toLowerCase()}`}
    style={{ width: 32, height: 32, borderColor: white }}
  />
)

/** A cat's or dog's microchip number, shown on request; or the way to add it. */
export function MicrochipCard({ pet }: { pet: CustomerPet }) {
  const { under } = useTranslation()
  const open = useOpen()
  const [isExpanded, setIsExpanded] = useState(false)
  if (!isCatOrDogTypeId(pet.typeId)) return null

  const { name: petName, microchip: microchipNumber } = pet
  const say = under('MyPetsLandingScreen.microchipCard', { petName, microchipNumber })
  const canBeSeen = Boolean(microchipNumber && petName)
  const title = !microchipNumber
    ? 'addMicrochip'
    : petName && petName.length <= longestName
      ? 'viewMicrochip'
      : 'seePetsMicrochip'

  return (
    <AnimatedView {...animationStyles.fadeInFadeOut}>
      <View
        center
        fullWidth
        minHeight={100}
        padding="lg"
        borderRadius={8}
        bgColor={colours.brand.dark.value}
        testID="microchip-container"
        gap="sm"
      >
        {isExpanded && microchipNumber ? (
          <>
            <View absolute top={0} bottom={0} left={16} justifyContent="center">
              <RoundButton
                iconName="ArrowLeftOutline"
                label={say('A11y.back')}
                onPress={() => setIsExpanded(false)}
              />
            </View>
            <Text variant="subheading" color={white} accessibilityLabel={say('A11y.microchipNumber')}>
              {microchipNumber}
            </Text>
            <TextButton
              theme="white"
              fullWidth={false}
              label={say('copy')}
              accessibilityLabel={say('A11y.copyToClipboard')}
              onPress={() => copyText(microchipNumber)}
            />
          </>
        ) : (
          <>
            <Text bold color={white} textAlign="center">
              {say(title)}
            </Text>
            <RoundButton
              iconName={canBeSeen ? 'ArrowRightOutline' : 'PlusOutline'}
              label={say(canBeSeen ? 'A11y.viewMicrochip' : 'A11y.addMicrochip')}
              onPress={() => (canBeSeen ? setIsExpanded(true) : open('EditPetProfileScreen', { pet }))}
            />
          </>
        )}
      </View>
    </AnimatedView>
  )
}
