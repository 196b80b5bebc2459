import { useEffect, useEffectEvent } from 'react'
import { useFormContext, useWatch, type FieldPath, type FieldValues } from 'react-hook-form'

/**
 * For a field whose rule compares it with `others`: what is said of it is checked again when one of them changes.
 * Nothing new is said before the customer comes to the field, or sends the form.
 */
export const useCompared = <Values extends FieldValues>(
  field: FieldPath<Values>,
  others: FieldPath<Values>[],
) => {
  const { control, getFieldState, trigger } = useFormContext<Values>()
  const compared = JSON.stringify(useWatch({ control, name: others }))
  const checkAgain = useEffectEvent(() => {
    if (getFieldState(field).error) void trigger(field)
  })
  useEffect(() => checkAgain(), [compared])
}
