import { Held } from '../../example-tools/held'
import { SavedPaymentCard } from './saved-payment-card'

const words = {
  default: 'Default',
  rightIconText: 'Remove',
  rightIconA11yText: 'Delete card ending in',
  expires: 'Expires',
  expired: 'Expired',
  saveAsDefault: 'Save as default card payment',
  security: 'Security code',
  securityAdvice: 'Last 3 digits on reverse of your card',
  amexSecurityAdvice: '4 digits on the front of your card',
}

const holder = { nameOnCard: 'Ms Priya Shah', expiryDate: '09/28' }
const cards = [
  { ...holder, cardType: 'Visa', cardDisplayName: 'Visa', endOfCardNumber: '4242', isPrimary: true },
  {
    ...holder,
    cardType: 'AmericanExpress',
    cardDisplayName: 'American Express',
    endOfCardNumber: '0005',
    nameOnCard: 'Maximiliana-Josephine Featherstonehaugh-Cholmondeley',
  },
  {
    ...holder,
    cardType: 'Unknown',
    cardDisplayName: 'Card',
    endOfCardNumber: '1881',
    expiryDate: '01/24',
    isExpired: true,
  },
]

export default [
  {
    name: 'choosing',
    element: (
      <Held start="0005">
        {(chosen, change) => (
          <Held start="">
            {(code, type) =>
              cards.map((card) => (
                <SavedPaymentCard
                  key={card.endOfCardNumber}
                  cardDetails={card}
                  selected={card.endOfCardNumber === chosen}
                  onSelect={({ endOfCardNumber }) => change(endOfCardNumber)}
                  securityCodeValue={code}
                  onSecurityCodeChange={type}
                  showRemove
                  onRightIconPress={() => undefined}
                  translationStrings={words}
                />
              ))
            }
          </Held>
        )}
      </Held>
    ),
  },
]
