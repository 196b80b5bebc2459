import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form'

import { getCheckoutId, noteTypedDelivery, selectCheckoutId } from '@/features/checkout/checkout-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import type { Collector } from './collection/use-collector'
import type { AddressChoice } from './home-delivery/use-address-choice'

const pause = 500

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
 * Notes what the delivery step holds at each pause, and whenever the shopper turns to something else: the step, or its
 * whole page, may be built anew when they are back. A page that is dropped or loaded again has no time left to do it.
 */
export const useNoteTyped = (choice: AddressChoice, collector: Collector) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const checkoutId = useAppSelector(selectCheckoutId)
  const note = useEffectEvent(() => {
    // What was typed for a checkout that has ended since isn't the next one's.
    if (checkoutId && dispatch(getCheckoutId()) === checkoutId)
      dispatch(noteTypedDelivery({ ...choice.readTyped(), collector: collector.readTyped() }))
  })
  const { tab, addressId } = choice
  const watchAddress = choice.form.subscribe
  const watchCollector = collector.form.subscribe
  useEffect(() => {
    if (!isFocused) return undefined
    let timer = setTimeout(note, pause)
    const callback = () => {
      clearTimeout(timer)
      timer = setTimeout(note, pause)
    }
    const change = { formState: { values: true }, callback }
    const ends = [watchAddress(change), watchCollector(change)]
    return () => {
      clearTimeout(timer)
      for (const end of ends) end()
      note()
    }
  }, [isFocused, tab, addressId, watchAddress, watchCollector])
}
