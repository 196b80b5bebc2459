import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form'
import { AppState } from 'react-native'

import {
  getCheckoutId,
  noteTypedDelivery,
  selectCheckoutId,
  type TypedDelivery,
} from '@/features/checkout/checkout-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/** What the shopper has typed into a form, now or before: all else follows their record. */
export const typedInto = <Values extends FieldValues>(
  { getValues, getFieldState }: UseFormReturn<Values>,
  before: Partial<Values> = {},
) => {
  const isTyped = ([field]: [string, unknown]) =>
    field in before || getFieldState(field as Path<Values>).isDirty
  return Object.fromEntries(Object.entries(getValues()).filter(isTyped)) as Partial<Values>
}

/**
 * Notes what the delivery step holds whenever the shopper turns to something else: the step, or its whole page, may be
 * built anew when they are back.
 */
export const useNoteTyped = (read: () => TypedDelivery) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const checkoutId = useAppSelector(selectCheckoutId)
  const note = useEffectEvent(() => {
    // What was typed for a checkout that has ended since isn't the next one's.
    if (checkoutId && dispatch(getCheckoutId()) === checkoutId) dispatch(noteTypedDelivery(read()))
  })
  useEffect(() => {
    if (!isFocused) return undefined
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') note()
    })
    return () => {
      subscription.remove()
      note()
    }
  }, [isFocused])
}
