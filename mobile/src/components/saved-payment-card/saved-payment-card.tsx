import { colours } from '../../tokens/colours'
import { CheckBox } from '../check-box/check-box'
import { Icon, isIconName } from '../icon/icon'
import { SavedDetailsCard, type SavedDetailsCardProps } from '../saved-details-card/saved-details-card'
import { TextInput } from '../text-input/text-input'
import { Text } from '../text/text'
import { View } from '../view/view'

type CardDetails = {
  /** A card scheme, or "Unknown". */
  cardType: string
  cardDisplayName: string
  endOfCardNumber?: string
  expiryDate?: string
  nameOnCard: string
  isPrimary?: boolean
  isExpired?: boolean
}

export type SavedPaymentCardProps<Card extends CardDetails = CardDetails> = Pick<
  SavedDetailsCardProps,
  'selected' | 'presentation' | 'onRightIconPress' | 'showRemove' | 'hideRightIcon' | 'testID'
> & {
  cardDetails: Card
  onSelect: (card: Card) => void
  saveAsPrimary?: boolean | undefined
  onSaveAsPrimaryToggle?: (() => void) | undefined
  securityCodeValue?: string | undefined
  onSecurityCodeChange?: ((code: string) => void) | undefined
  onBlur?: (() => void) | undefined
  error?: string | undefined
  hideCvvField?: boolean | undefined
  translationStrings: SavedDetailsCardProps['translationStrings'] & {
    expires: string
    expired: string
    saveAsDefault: string
    security: string
    securityAdvice: string
    amexSecurityAdvice: string
  }
}

/** One of the customer's payment cards. */
export function SavedPaymentCard<Card extends CardDetails>({
  cardDetails,
  onSelect,
  saveAsPrimary,
  onSaveAsPrimaryToggle,
  securityCodeValue,
  onSecurityCodeChange,
  onBlur,
  error,
  hideCvvField = false,
  translationStrings: words,
  ...card
}: SavedPaymentCardProps<Card>) {
  const { cardType, endOfCardNumber = '', isPrimary } = cardDetails
  const amex = cardType === 'AmericanExpress'
  const asksCode = card.selected && !hideCvvField
  const canBecomePrimary = card.selected && !isPrimary
  return (
    <SavedDetailsCard
      {...card}
      isDefaultable
      isPrimary={isPrimary}
      onSelect={() => onSelect(cardDetails)}
      translationStrings={{ ...words, rightIconA11yText: `${words.rightIconA11yText} ${endOfCardNumber}` }}
      footer={
        asksCode || canBecomePrimary ? (
          <>
            {asksCode ? (
              <TextInput
                label={words.security}
                keyboardType="number-pad"
                returnKeyType="done"
                supportingText={amex ? words.amexSecurityAdvice : words.securityAdvice}
                value={securityCodeValue}
                // Not by `maxLength`, which would cut a pasted code that has a blank before it.
                onChangeText={(code) =>
                  onSecurityCodeChange?.(code.replace(/\D/g, '').slice(0, amex ? 4 : 3))
                }
                onBlur={onBlur}
                error={error}
              />
            ) : null}
            {canBecomePrimary ? (
              <CheckBox
                variant="caption"
                label={words.saveAsDefault}
                accessibilityLabel={words.saveAsDefault}
                checked={saveAsPrimary}
                onPress={onSaveAsPrimaryToggle}
              />
            ) : null}
          </>
        ) : null
      }
    >
      <CardTexts
        card={cardDetails}
        words={words}
        hasRightIcon={Boolean(card.onRightIconPress) && !card.hideRightIcon}
      />
    </SavedDetailsCard>
  )
}

const warning = colours.error.base.value

type CardTextsProps = {
  card: CardDetails
  words: { expires: string; expired: string }
  /** Its place stays free. */
  hasRightIcon: boolean
}

function CardTexts({ card, words, hasRightIcon }: CardTextsProps) {
  const { cardType } = card
  return (
    <View gap="md">
      <View row gap="sm" style={{ marginRight: hasRightIcon ? 84 : 0 }}>
        {cardType !== 'Unknown' && isIconName(cardType) ? (
          <Icon name={cardType} width={30} style={{ marginTop: 2 }} />
        ) : null}
        <View row wrap flexS columnGap="sm">
          <Text bold maxFontSizeMultiplier={1}>
            {card.cardDisplayName}
          </Text>
          {card.endOfCardNumber ? (
            <Text medium maxFontSizeMultiplier={1.1}>{`(**** ${card.endOfCardNumber})`}</Text>
          ) : null}
        </View>
      </View>
      <Text variant="caption" medium>
        {card.nameOnCard}
      </Text>
      {card.isExpired ? (
        <View row centerV gap="sm">
          <Icon name="WarningOutline" width={14} color={warning} />
          <Text variant="caption" medium color={warning}>{`${words.expired} ${card.expiryDate ?? ''}`}</Text>
        </View>
      ) : card.expiryDate ? (
        <Text variant="caption" medium>{`${words.expires} ${card.expiryDate}`}</Text>
      ) : null}
    </View>
  )
}
