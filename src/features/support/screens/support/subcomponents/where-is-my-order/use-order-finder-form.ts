import { useForm } from 'react-hook-form'

import { createOrderFinderSchema, formResolver, type FormValues } from '@/validation/schemas'

export type OrderFinderValues = FormValues<typeof createOrderFinderSchema>

type Input = { onSubmit: (values: OrderFinderValues) => Promise<void> }

export const useOrderFinderForm = ({ onSubmit }: Input) => {
  const form = useForm({ resolver: formResolver(createOrderFinderSchema) })
  return { form, onSubmitOrderForm: () => void form.handleSubmit(onSubmit)() }
}
