import { birthdayOf } from './pet-age'

/** The next birthday, which may be today, and how old the pet will be. Nothing for a date that isn't one. */
export const nextBirthday = (dateOfBirth: string, now = new Date()) => {
  const born = birthdayOf(dateOfBirth)
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate())
  const inYear = (year: number) => new Date(year, born.getMonth(), born.getDate())
  const isOver = inYear(today.getFullYear()) < today
  const date = inYear(today.getFullYear() + (isOver ? 1 : 0))
  const age = date.getFullYear() - born.getFullYear()
  return age > 0 ? { date, age, isToday: date.getTime() === today.getTime() } : undefined
}
