import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { boolean, object, type InferType } from 'yup'

/** Each is on when its box is ticked. */
export const contactPreferencesSchema = object({
  email: boolean().required(),
  sms: boolean().required(),
  phone: boolean().required(),
  post: boolean().required(),
  digital: boolean(),
})

export type ContactPreferences = InferType<typeof contactPreferencesSchema>

export const noRefusals: ContactPreferences = {
  email: false,
  sms: false,
  phone: false,
  post: false,
  digital: false,
}

/** Follows what it is given, but for the boxes that the customer has changed. */
export const useContactPreferencesForm = (recorded = noRefusals) =>
  useForm({
    resolver: yupResolver(contactPreferencesSchema),
    mode: 'onTouched',
    defaultValues: recorded,
    values: recorded,
    resetOptions: { keepDirtyValues: true },
  })
