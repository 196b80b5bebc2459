import { string } from 'yup'

/** Looked up when it is shown: rules are made while modules load, which a section's texts may do later. */
export type Text = () => string
export type Siblings = Record<string, unknown>
/** Whether a value passes, and the message where it doesn't. The other fields of the form come second. */
export type Check = [passes: (value: string, siblings: Siblings) => boolean, message: Text]

/**
 * The rule of a text field. Its checks run in order and the first that fails gives the message. A field that
 * holds no text at all, not even an empty one, gets the message `missing`.
 */
export const textRule = (missing: Text, ...checks: Check[]) =>
  string()
    .defined(missing)
    .nonNullable(missing)
    .test((value, { createError, parent }) => {
      const failed = checks.find(([passes]) => !passes(value, parent as Siblings))
      return failed ? createError({ message: failed[1] }) : true
    })

const wellFormed = string().email()
export const isEmail = (value: string) => value !== '' && wellFormed.isValidSync(value)
export const isNotEmpty = (value: string) => value !== ''
export const matches = (pattern: RegExp) => (value: string) => pattern.test(value)
export const isAtLeast = (length: number) => (value: string) => value.length >= length
