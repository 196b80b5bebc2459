import { createRef, type RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

type FieldRef = RefObject<TextInputInstance | null>

/** One reference for each field, in the order in which the return key leads through them. */
export const createFieldRefs = (fields: readonly string[]): FieldRef[] =>
  fields.map(() => createRef<TextInputInstance>())

export const focusNextInput = (refs: readonly FieldRef[], position: number) =>
  refs[position + 1]?.current?.focus()
