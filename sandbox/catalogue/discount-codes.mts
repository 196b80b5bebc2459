/** Savings that a code brings. A share is of what it applies to; `in` names a category. */
export type CodeRule = {
  code: string
  text: string
  percent?: number
  pence?: number
  in?: string[]
  /** The basket has to come to this much, in pence. */
  from?: number
}

/** Codes that anybody may enter, as they are written. */
export const openCodes: CodeRule[] = [
  { code: 'PAWS10', text: '10% off your order', percent: 10 },
  { code: 'FIVER', text: '£5 off orders over £30', pence: 500, from: 3000 },
  { code: 'Puppy20', text: '20% off puppy food', percent: 20, in: ['Puppy food'] },
]

/** What the club's vouchers are worth at the till, by their code. */
export const voucherRules: CodeRule[] = [
  { code: 'TREATS25', text: '25% off all dog treats', percent: 25, in: ['Dog treats'] },
  {
    code: 'BIRTHDAY5',
    text: '£5 off Biscuit’s birthday present',
    pence: 500,
    in: ['Dog toys', 'Dog treats'],
  },
  { code: 'LITTER10', text: '10% off cat litter', percent: 10, in: ['Cat litter & trays'] },
  { code: 'BEDS20', text: '20% off beds and blankets', percent: 20, in: ['Dog beds & blankets'] },
  { code: 'WELCOME10', text: '10% off your first order', percent: 10 },
  { code: 'WALKIES3', text: '£3 off leads and collars', pence: 300, in: ['Dog collars, leads & coats'] },
]
