import { useState } from 'react'
import type { FieldValues, SubmitErrorHandler, UseFormReturn } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { hasData } from '@/api/guards'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useOneAtATime } from '../use-one-at-a-time'
import { useEndSave } from './use-end-save'

type Saving<Entered extends FieldValues, Values> = {
  /** Its checked values are what is sent. A step that has nothing to check goes without. */
  form?: Pick<UseFormReturn<Entered, unknown, Values>, 'handleSubmit' | 'reset'>
  /**
   * Gives the form's values as the record has them at this moment: they are sent where nobody has touched a field.
   * Without them nothing is sent, and the customer stays, with what they entered.
   */
  readNow?: () => Promise<Entered | undefined>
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
  readNow,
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

  const fail = (reason?: unknown, way?: () => void) =>
    failed ? end('error', failed, way) : setError(onFailed?.(reason))

  const submit = async (values: Values) => {
    const result = await attempt(values)
    if (hasData(result)) end('success', saved, onSaved)
    else fail('error' in result ? result.error : undefined)
  }

  const [save, isSaving] = useOneAtATime(() => {
    Keyboard.dismiss()
    setError(undefined)
    if (!form) return submit(undefined as Values)
    const send = form.handleSubmit(submit, onInvalid)
    if (!readNow) return send()
    return form.handleSubmit(async () => {
      const now = await readNow()
      if (!now) return fail(undefined, () => setError(failed))
      form.reset(now, { keepDirtyValues: true })
      return send()
    }, onInvalid)()
  })
  return { save, isSaving, error }
}
