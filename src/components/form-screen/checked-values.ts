import type { FieldValues, UseFormReturn } from 'react-hook-form'

/** The values of a form, or nothing when it has faults: its fields then show them until they are mended. */
export const checkedValues = <Values extends FieldValues>(form: UseFormReturn<Values>) =>
  new Promise<Values | undefined>((resolve, reject) => {
    form
      .handleSubmit(resolve, () => resolve(undefined))()
      .catch(reject)
  })
