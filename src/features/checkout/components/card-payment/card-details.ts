import type { CardValues } from '../credit-card-form/use-credit-card-form'

/** A new card's form as it is sent, but for the security code, which not every request takes. */
export const cardDetailsOf = ({ nameOnCard, cardNumber, expiry }: Omit<CardValues, 'securityCode'>) => ({
  nameOnCard,
  cardNumber: cardNumber.replace(/\s/g, ''),
  expiryDate: expiry.replace('/', ''),
})
