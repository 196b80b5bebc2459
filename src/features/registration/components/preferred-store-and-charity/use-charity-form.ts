import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { object, string } from 'yup'

import {
  useUpdateCharityMutation,
  useUpdatePreferredPetCareCentreMutation,
} from '@/features/customer/preferences-api'
import { i18n } from '@/i18n/i18n'
import { formResolver, type FormValues } from '@/validation/schemas'

const message = i18n.later('CharityLifelines.errors')

/** What is typed has a name alone; what is chosen from the list has an id too. */
const choice = object({ id: string(), name: string() })
const chosen = (missing: () => string) => choice.test('chosen', missing, ({ id }) => Boolean(id))

export const createCharityFormSchema = (charityIsOptional: boolean) => ({
  store: chosen(message('noStoreSelected')),
  charity: charityIsOptional ? choice : chosen(message('noCharitySelected')),
})

export type CharityFormValues = FormValues<ReturnType<typeof createCharityFormSchema>>

type Settings = {
  /** What the member chose before. The form follows it, but for what they have changed here. */
  saved: CharityFormValues
  /** The store in the record that a choice goes into. The one shown may come from another. */
  recordedStoreId: string | undefined
  charityIsOptional: boolean
  onSubmitComplete?: (() => Promise<void>) | undefined
}

export const useCharityForm = ({ saved, recordedStoreId, charityIsOptional, onSubmitComplete }: Settings) => {
  const [updateStore] = useUpdatePreferredPetCareCentreMutation()
  const [updateCharity] = useUpdateCharityMutation()
  const [submitting, setSubmitting] = useState(false)
  const form = useForm({
    resolver: formResolver(createCharityFormSchema(charityIsOptional)),
    mode: 'onSubmit',
    reValidateMode: 'onBlur',
    // A field with the focus shows its list in place of its message.
    shouldFocusError: false,
    defaultValues: saved,
    values: saved,
    resetOptions: { keepDirtyValues: true },
  })

  const save = async ({ store, charity }: CharityFormValues) => {
    if (store.id !== recordedStoreId) {
      const stored = await updateStore({ petCareCentreId: store.id ?? '' })
      if (stored.error) throw new Error('Error saving')
    }
    if (charity.id && charity.id !== saved.charity.id) {
      const given = await updateCharity({ charityId: charity.id })
      if (given.error) throw new Error('Error saving')
    }
    await onSubmitComplete?.()
  }

  /** Fails when anything couldn't be saved. */
  const submitForm = async () => {
    if (submitting) return
    setSubmitting(true)
    await save(form.getValues()).finally(() => setSubmitting(false))
  }

  return { form, submitForm, submitting }
}
