import { useForm, type Resolver } from 'react-hook-form'

import { formResolver } from '@/validation/schemas'

import { createCreditCardSchema, securityCodeRule } from './card-schema'

/** A field that was never typed into holds nothing. */
export type CardValues = { nameOnCard: string; cardNumber: string; expiry: string; securityCode: string }

/** Without a default, a field would take back at a reset what it held when it was drawn. */
const untouched = {
  nameOnCard: null,
  cardNumber: null,
  expiry: null,
  securityCode: null,
} as unknown as CardValues

/** The form of a new card. */
export const useCreditCardForm = (withoutSecurityCode = false) =>
  useForm<CardValues>({
    resolver: formResolver(createCreditCardSchema(withoutSecurityCode)) as Resolver<CardValues>,
    defaultValues: untouched,
    mode: 'onTouched',
  })

/** The form of a saved card, of which only the security code is asked. */
export const useSavedCreditCardForm = (isAmericanExpress = false) =>
  useForm<Pick<CardValues, 'securityCode'>>({
    resolver: formResolver({ securityCode: securityCodeRule(() => (isAmericanExpress ? 4 : 3)) }),
    defaultValues: { securityCode: untouched.securityCode },
    mode: 'onTouched',
  })
