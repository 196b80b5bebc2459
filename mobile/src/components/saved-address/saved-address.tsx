import { addressFormatter, type AddressLines } from '../../utilities/address-formatter'
import { CheckBox } from '../check-box/check-box'
import { SavedDetailsCard, type SavedDetailsCardProps } from '../saved-details-card/saved-details-card'
import { Text } from '../text/text'
import { View } from '../view/view'

type Address = AddressLines & {
  id: string
  firstName?: string
  lastName?: string
  phoneNumber?: string
  isPrimary?: boolean
}

export type SavedAddressProps<Saved extends Address = Address> = Pick<
  SavedDetailsCardProps,
  'selected' | 'presentation' | 'onRightIconPress' | 'hideRightIcon'
> & {
  address: Saved
  onSelect?: ((address: Saved) => void) | undefined
  saveAsPrimary?: boolean | undefined
  onSaveAsPrimaryToggle?: ((addressId: string) => void) | undefined
  translationStrings: SavedDetailsCardProps['translationStrings'] & { saveAsDefault: string }
}

/** One of the customer's addresses. */
export function SavedAddress<Saved extends Address>({
  address,
  onSelect,
  saveAsPrimary,
  onSaveAsPrimaryToggle,
  translationStrings: words,
  ...card
}: SavedAddressProps<Saved>) {
  const { id, firstName, lastName, phoneNumber, isPrimary } = address
  const formatted = addressFormatter(address)
  const canBecomePrimary = card.selected && firstName && !isPrimary
  return (
    <SavedDetailsCard
      {...card}
      isPrimary={isPrimary}
      isDefaultable={Boolean(firstName)}
      onSelect={() => onSelect?.(address)}
      testID={`saved-address-card-${id}`}
      translationStrings={{ ...words, rightIconA11yText: `${words.rightIconA11yText} for ${formatted}` }}
      footer={
        canBecomePrimary ? (
          <CheckBox
            variant="caption"
            label={words.saveAsDefault}
            accessibilityLabel={words.saveAsDefault}
            checked={saveAsPrimary}
            onPress={() => onSaveAsPrimaryToggle?.(id)}
          />
        ) : null
      }
    >
      <View gap="md" style={{ marginRight: 60 }}>
        {firstName && lastName ? (
          <View>
            <Text variant="caption" medium>{`${firstName} ${lastName}`}</Text>
            {phoneNumber ? (
              <Text variant="caption" medium>
                {phoneNumber}
              </Text>
            ) : null}
          </View>
        ) : null}
        <Text variant="caption" bold>
          {formatted}
        </Text>
      </View>
    </SavedDetailsCard>
  )
}
