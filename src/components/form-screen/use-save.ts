import { useState } from 'react'
import type { FieldValues, SubmitErrorHandler, UseFormReturn } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { hasData } from '@/api/guards'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useOneAtATime } from '../use-one-at-a-time'
import { useEndSave } from './use-end-save'

type Saving<Entered extends FieldValues, Values> = {
  /** Its checked values are what is sent. A step that has nothing to check goes without. */
  form?: Pick<UseFormReturn<Entered, unknown, Values>, 'handleSubmit'>
  /** Gives the request's result, which has `data` when it went well. It may throw as well. */
  send: (values: Values) => PromiseLike<object>
  /** Told in the banner over the account. */
  saved?: string
  /** The same for a failure, which then leads back too. Without it the customer stays, with what they entered. */
  failed?: string
  /** In place of going back. */
  onSaved?: () => void
  /** Tells a failure to a customer who stays. The text it gives is the screen's `error`. */
  onFailed?: (error: unknown) => string | undefined
  /** Runs when the form has faults, which its fields show. */
  onInvalid?: SubmitErrorHandler<Entered>
}

/**
 * Saves what a screen changes: checks the form, sends it once however often the button is pressed, says how it went
 * and goes back.
 */
export const useSave = <Entered extends FieldValues, Values = void>({
  form,
  send,
  saved,
  failed,
  onSaved,
  onFailed,
  onInvalid,
}: Saving<Entered, Values>) => {
  const end = useEndSave()
  const [error, setError] = useState<string>()

  const attempt = async (values: Values) => {
    try {
      return await send(values)
    } catch (thrown) {
      logErrorToAppInsights(thrown)
      return { error: thrown }
    }
  }

  const submit = async (values: Values) => {
    setError(undefined)
    const result = await attempt(values)
    if (hasData(result)) end('success', saved, onSaved)
    else if (failed) end('error', failed)
    else setError(onFailed?.('error' in result ? result.error : undefined))
  }

  const [save, isSaving] = useOneAtATime(() => {
    Keyboard.dismiss()
    return form ? form.handleSubmit(submit, onInvalid)() : submit(undefined as Values)
  })
  return { save, isSaving, error }
}
