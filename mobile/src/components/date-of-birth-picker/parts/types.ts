import type { ReactNode } from 'react'

import type { DateOfBirthPickerProps } from '../types'

export type DatePressProps = Omit<DateOfBirthPickerProps, 'translationStrings' | 'error'> & {
  label: string
  invalid: boolean
  /** The box that shows the date. */
  children: ReactNode
}
