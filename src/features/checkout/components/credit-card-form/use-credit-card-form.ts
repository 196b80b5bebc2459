import { useForm, type Resolver } from 'react-hook-form'

import { formResolver } from '@/validation/schemas'

import { createCreditCardSchema, securityCodeRule } from './card-schema'

/** A field that was never typed into holds nothing. */
export type CardValues = { nameOnCard: string; cardNumber: string; expiry: string; securityCode: string }

/** The form of a new card. */
export const useCreditCardForm = (withoutSecurityCode = false) =>
  useForm<CardValues>({
    resolver: formResolver(createCreditCardSchema(withoutSecurityCode)) as Resolver<CardValues>,
    mode: 'onTouched',
  })

/** The form of a saved card, of which only the security code is asked. */
export const useSavedCreditCardForm = (isAmericanExpress = false) =>
  useForm<Pick<CardValues, 'securityCode'>>({
    resolver: formResolver({ securityCode: securityCodeRule(() => (isAmericanExpress ? 4 : 3)) }),
    mode: 'onTouched',
  })
