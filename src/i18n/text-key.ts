import type { firstTexts } from './texts/first-texts'
import type { groomingTexts } from './texts/grooming'
import type { clubMessagesTexts, myPetsTexts } from './texts/my-pets'
import type { petInsuranceTexts } from './texts/pet-insurance'
import type { healthPlanPageTexts, tidewellPageTexts } from './texts/plan-pages'
import type { texts } from './texts/texts'

/** A text that depends on a count is asked for without the ending that tells its numbers. */
type Plain<Name extends string> = Name extends `${infer Text}_${'one' | 'other'}` ? Text : Name

type NameIn<Group> = keyof Group & (string | number)

type PathIn<Group> = {
  [Name in NameIn<Group>]: Group[Name] extends string ? Plain<`${Name}`> : `${Name}.${PathIn<Group[Name]>}`
}[NameIn<Group>]

/** Where a text lies: its groups and its name, with dots between. */
export type TextKey =
  | PathIn<typeof firstTexts>
  | PathIn<typeof texts>
  | PathIn<typeof groomingTexts>
  | PathIn<typeof petInsuranceTexts>
  | PathIn<typeof myPetsTexts>
  | PathIn<typeof clubMessagesTexts>
  | PathIn<typeof healthPlanPageTexts>
  | PathIn<typeof tidewellPageTexts>

/**
 * A key as it was written, when there is such a text. One put together while the app runs must lead to some text; a
 * string that may be anything doesn't do.
 */
export type Known<Key extends string> = Key extends TextKey
  ? Key
  : string extends Key
    ? TextKey
    : [Extract<TextKey, Key>] extends [never]
      ? TextKey
      : Key

type Below<Key, Group extends string> = Key extends `${Group}.${infer Rest}` ? Rest : never

/** What is left of the keys of a group's texts: `title` for "Account.Skip.title" under "Account.Skip". */
export type KeyUnder<Group extends string> = Below<TextKey, Group>
