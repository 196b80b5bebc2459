import { differenceInMonths } from 'date-fns/differenceInMonths'
import { differenceInWeeks } from 'date-fns/differenceInWeeks'
import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { sub } from 'date-fns/sub'

import { i18n } from '@/i18n/i18n'

/** As typed. */
export type ApproximateAge = { years: string; months: string }

/**
 * A birthday is a day, wherever it is read: the hour that comes with it would move it to the day before or after.
 */
export const birthdayOf = (dateOfBirth: string) => new Date(`${dateOfBirth.slice(0, 10)}T00:00:00`)
export const asDateOfBirth = (day: Date) => `${format(day, 'yyyy-MM-dd')}T00:00:00.000Z`

export const subtractYearsAndMonthsFromDate = (years: number, months: number) =>
  sub(new Date(), { years, months })

const unit = (name: 'month' | 'year', count: number) =>
  `${count} ${i18n.t(`Utils.GetPetAgeDisplayString.${name}Suffix`, { count })}`

export const formatApproximatePetAge = (age: ApproximateAge) => {
  const [years, months] = [Number(age.years), Number(age.months)]
  if (!years) return unit('month', months)
  return months ? `${unit('year', years)} ${unit('month', months)}` : unit('year', years)
}

/** From a date of birth: months until the first birthday, then years. */
export const getPetAgeDisplayString = (dateOfBirth: Date) => {
  const months = differenceInMonths(new Date(), dateOfBirth)
  if (months < 1) return i18n.t('Utils.GetPetAgeDisplayString.lessThanOneMonth')
  return months < 12 ? unit('month', months) : unit('year', Math.floor(months / 12))
}

type Age = { approximatePetAge?: ApproximateAge | undefined; dateOfBirth?: string | undefined }

export const petAgeText = ({ approximatePetAge, dateOfBirth }: Age) => {
  if (approximatePetAge) return formatApproximatePetAge(approximatePetAge)
  return dateOfBirth ? getPetAgeDisplayString(birthdayOf(dateOfBirth)) : ''
}

const weeksForTreatment = 8

/** Younger pets get no treatment against fleas and worms. */
export const isOldEnoughForTreatment = (dateOfBirth: string) =>
  differenceInWeeks(new Date(), birthdayOf(dateOfBirth)) >= weeksForTreatment

/** What an entered age already tells; one that isn't entered yet is none of it. */
export const isTooYoungForTreatment = ({ approximatePetAge, dateOfBirth }: Age) => {
  const { years = '', months = '' } = approximatePetAge ?? {}
  if (/^\d/.test(years) && /^\d/.test(months)) return Number(years) === 0 && Number(months) < 2
  return (
    Boolean(dateOfBirth && isValid(birthdayOf(dateOfBirth))) && !isOldEnoughForTreatment(dateOfBirth ?? '')
  )
}
