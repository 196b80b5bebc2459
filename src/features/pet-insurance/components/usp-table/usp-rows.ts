/**
 * Holds the rows of the benefits table as plain data, one list for cats and dogs and one for
 * rabbits. Texts are keys under PetPlan.UspTable, while costs that start with a pound sign are
 * shown as they stand. The cells are a flat list that the table deals out over its columns, so
 * their number and order carry meaning.
 */
type Cell = { cost: string; body?: string }

/** One benefit, by its text. Without cells both plans simply include it. */
export type UspTableRow = {
  text: string
  /** The text of its explanation; without one nothing more is told. */
  info?: string
  /** The plans' cells in pairs; a second pair makes a second line. The rabbits' plan has one. */
  cells?: Cell[]
}

/**
 * Leaves body out altogether when there is none, so cell('twelveMonths') is just a cost.
 */
const cell = (cost: string, body?: string): Cell => ({ cost, ...(body && { body }) })
/**
 * For a benefit that is the same in both plans: one cell for each column.
 */
const both = (cost: string, body: string) => [cell(cost, body), cell(cost, body)]

/**
 * Each pair is essential first, then forLife. For missingPet the two pairs join into four cells,
 * so £2,000 stands on the first line for both plans and £3,000 on the second.
 */
export const catAndDogRows: UspTableRow[] = [
  {
    text: 'vetBills',
    info: 'vetBillsInfo',
    cells: [cell('£3,000', 'perIllness'), cell('£4,000, £7,000 or £12,000', 'everyYear')],
  },
  {
    text: 'petTherapies',
    info: 'petTherapiesInfo',
    cells: [cell('£500', 'perIllness'), cell('£2,000', 'everyYear')],
  },
  { text: 'legalLiability', info: 'legalLiabilityInfo', cells: both('£2 million', 'everyIncident') },
  { text: 'deathFromIllness', info: 'deathFromIllnessInfo', cells: both('£3,000', 'perPet') },
  {
    text: 'ongoingTreatment',
    info: 'ongoingTreatmentInfo',
    cells: [cell('twelveMonths'), cell('noTimeLimitation')],
  },
  { text: 'emergencyBoarding', info: 'emergencyBoardingInfo', cells: both('£2,000', 'everyYear') },
  {
    text: 'missingPet',
    info: 'missingPetInfo',
    cells: [...both('£2,000', 'forAdAndReward'), ...both('£3,000', 'notReunited')],
  },
  { text: 'holiday', info: 'holidayInfo', cells: both('£2,000', 'everyYear') },
  { text: 'multiDiscount', info: 'multiDiscountInfo' },
  { text: 'expert', info: 'expertInfo' },
  { text: 'bereavement', info: 'bereavementInfo' },
  { text: 'legalHelpline' },
  { text: 'behavioural', info: 'behaviouralInfo' },
  { text: 'congenital', info: 'congenitalInfo' },
]

/**
 * The rabbits' table has a single column, so each row has one cell; a second one would start a new
 * line.
 */
export const rabbitRows: UspTableRow[] = [
  { text: 'vetBills', info: 'vetBillsInfoRabbit', cells: [cell('£2,000', 'everyYear')] },
  { text: 'petTherapies', info: 'petTherapiesInfo', cells: [cell('£750', 'everyYear')] },
  { text: 'emergencyBoarding', info: 'emergencyBoardingInfo', cells: [cell('£250', 'everyYear')] },
  { text: 'missingPetRabbit', info: 'missingPetInfoRabbit', cells: [cell('£250', 'forAdAndReward')] },
]
