import type { ReactNode } from 'react'
import { useController, type Control } from 'react-hook-form'

import { CheckBox } from '@/components/design-system'
import type { ContactPreferences } from '@/features/registration/use-contact-preferences-form'

type OptOutProps = {
  control: Control<ContactPreferences>
  name: keyof ContactPreferences
  label: ReactNode
  accessibilityLabel: string
}

/** Ticked, the customer isn't contacted this way. */
export function OptOut({ control, name, ...words }: OptOutProps) {
  const { field } = useController({ control, name })
  return (
    <CheckBox
      {...words}
      size="sm"
      variant="caption"
      checked={field.value === true}
      onPress={() => field.onChange(!field.value)}
    />
  )
}
