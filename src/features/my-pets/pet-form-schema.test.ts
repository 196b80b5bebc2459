/*
 * Runs the pet form's rules through `formResolver`, as the form does, and compares the messages
 * that come out. A case starts from `dog` and `everything`, overrides what it is about, and lists
 * the messages it expects; an empty list means that the values pass.
 */
import { formResolver } from '@/validation/schemas'

import { getPetFormSchema, type PetFormShape } from './pet-form-schema'
import type { PetFormValues } from './pet-form-values'
import { DOG_TYPE_ID } from './pet-types'

// Ages and treatment dates are measured against today, so the clock is fixed. From 20 May to 15
// July are 56 days, exactly eight weeks; from 21 May it is a day less.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-15T10:00:00Z') }))

/**
 * Passes as it stands, blanks around the name included. Both ways of telling the age are filled in
 * and agree, so a case can switch `isAgeInYears` without giving an age. The treatment falls in the
 * month of birth, the earliest that is accepted: 05/2024 fails below.
 */
const dog: PetFormValues = {
  name: ' Rex ',
  typeId: DOG_TYPE_ID,
  breed: { id: 'pug', name: 'Pug' },
  dateOfBirth: '2024-06-05T00:00:00.000Z',
  approximatePetAge: { years: '2', months: '1' },
  weight: '16.1',
  microchipNumber: '',
  isFirstTreatment: false,
  treatmentDate: '06/2024',
}
const everything: PetFormShape = {
  isBreedInputVisible: true,
  isAgeInYears: false,
  showsWeight: true,
  showsMicrochip: true,
  showsRescue: true,
  isHealthPlan: true,
}

/**
 * Both merges are shallow: a case that gives `breed` replaces the whole object, and an explicit
 * undefined removes the default.
 */
const check = async (values: PetFormValues, shape: Partial<PetFormShape> = {}) => {
  const rules = getPetFormSchema({ ...everything, ...shape })
  const result = await formResolver(rules)({ ...dog, ...values }, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  })
  // Errors are nested by field, so their messages are picked out of the JSON text. The slice cuts
  // the 11 characters before a message and the quote after it. Without errors `match` gives null,
  // which becomes the empty list.
  return (
    JSON.stringify(result.errors)
      .match(/"message":"[^"]*"/g)
      ?.map((text) => text.slice(11, -1)) ?? []
  )
}

/**
 * Too young for treatment, which takes two months when the age is told in years and months.
 */
const unborn = { years: '0', months: '1' }

// Each row holds a title, the changed values, the changed shape and the expected messages.
test.each<[string, PetFormValues, Partial<PetFormShape>, string[]]>([
  ['a whole dog', {}, {}, []],
  ['one letter between blanks', { name: ' R ' }, {}, ['Pet name must be at least 2 characters']],
  ['blanks alone', { name: '   ' }, {}, ['Please enter your pet’s name']],
  ['a typed breed', { breed: { id: '', name: 'Pugg' } }, {}, ['Please select a valid pet breed']],
  ['no breed', { breed: { id: '', name: '' } }, {}, ['Please select your pet’s breed']],
  ['no breed where none is asked for', { breed: { id: '', name: '' } }, { isBreedInputVisible: false }, []],
  ['a weight with a leading zero', { weight: '04' }, {}, ['Please enter a valid weight']],
  ['no weight at all', { weight: '0' }, {}, ['Please enter a valid weight']],
  ['a weight that isn’t shown', { weight: 'heavy' }, { showsWeight: false }, []],
  [
    'a foreign chip',
    { microchipNumber: '812' },
    {},
    ['Microchip number should start with 9 and contain no special characters'],
  ],
  ['a foreign chip that isn’t shown', { microchipNumber: '812' }, { showsMicrochip: false }, []],
  [
    'untouched years and months',
    { approximatePetAge: undefined },
    { isAgeInYears: true },
    ['Years required', 'Months required'],
  ],
  [
    'thirteen months',
    { approximatePetAge: { years: '1', months: '13' } },
    { isAgeInYears: true },
    ['Invalid age'],
  ],
  [
    'a month old',
    { approximatePetAge: unborn, treatmentDate: '07/2026' },
    { isAgeInYears: true },
    ['Pet too young'],
  ],
  [
    'a month old, but no treatment',
    { approximatePetAge: unborn },
    { isAgeInYears: true, isHealthPlan: false },
    [],
  ],
  ['eight weeks old', { dateOfBirth: '2026-05-20T00:00:00.000Z', treatmentDate: '07/2026' }, {}, []],
  [
    'a day less',
    { dateOfBirth: '2026-05-21T00:00:00.000Z', treatmentDate: '07/2026' },
    {},
    ['Pet too young'],
  ],
  ['no treatment date', { treatmentDate: '' }, {}, ['Please input a valid date']],
  ['no treatment date, first treatment', { treatmentDate: '', isFirstTreatment: true }, {}, []],
  ['treated before birth', { treatmentDate: '05/2024' }, {}, ['Invalid date']],
  ['treated next month', { treatmentDate: '08/2026' }, {}, ['Invalid date']],
  ['treated in month 13', { treatmentDate: '13/2025' }, {}, ['Invalid date']],
])('%s', async (_, values, shape, messages) => {
  // Order counts too: the message for years comes before the one for months.
  expect(await check(values, shape)).toEqual(messages)
})
