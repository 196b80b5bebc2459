/** @jest-environment node */
import { isOutcomeUnknown } from '@/api/lost-answers'
import { testStore } from '@/api/test-store'

import { noteBasketSeen } from './add-line'
import { basketApi } from './basket-api'
import { setBasketId } from './basket-slice'
import { finishSwitch, switchItemPurchaseType } from './switch-purchase'

jest.mock('@/telemetry/telemetry')

type Line = {
  id: string
  productId: string
  quantity: number
  frequency?: number | undefined
  pet?: string | undefined
}
type Wanted = Omit<Line, 'id' | 'pet'> & { subscriptionMetadata?: { globalPetId: string } }
type Kind = 'read' | 'add' | 'change' | 'remove'
/** "cut": nothing is done. "lost": it is done. Neither is answered. "busy": nothing is done, which is answered. */
type Fault = 'fine' | 'cut' | 'lost' | 'busy' | 'refused'

/**
 * A shop with one basket, whose next requests of a kind meet these faults. It may put whatever is added of a product into
 * the line that is there, which is then bought the new way.
 */
const shopWith = (
  lines: Line[],
  codes: string[],
  faults: Partial<Record<Kind, Fault[]>>,
  hasOneLineEach = false,
) => {
  let lastId = 0
  const summary = () => ({
    count: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    discounts: codes.map((code) => ({ code })),
    items: lines.map(({ id, frequency, pet, ...line }) => ({
      ...line,
      baseProductId: 'base',
      basketItemId: id,
      productSubscriptionResponse: frequency && {
        itemType: 'SubscriptionOnly',
        subscriptionType: pet ? 'HealthPlan' : 'Tidewell',
        selectedFrequency: frequency,
        selectedFrequencyType: 'Weeks',
        subscriptionMetadata: { globalPetId: pet },
      },
    })),
  })
  const add = ({ productId, quantity, frequency, subscriptionMetadata }: Wanted) => {
    const pet = subscriptionMetadata?.globalPetId
    const same = lines.find(
      (line) =>
        line.productId === productId && (line.frequency === frequency || hasOneLineEach) && line.pet === pet,
    )
    if (same && pet) return { status: 422, body: { errorCode: 'PlanInBasket' } }
    if (same) Object.assign(same, { frequency, quantity: same.quantity + quantity })
    else lines.push({ id: `new-${++lastId}`, productId, quantity, frequency, pet })
    return { status: 201, body: { basketItemId: same?.id ?? `new-${lastId}`, count: summary().count } }
  }
  const remove = <Entry>(list: Entry[], place: number, answer: { status: number; body?: unknown }) =>
    place < 0 ? { status: 404 } : (list.splice(place, 1), answer)

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request
    const [id = '', detail] = request.url.split(/items\/|discount-code\//)[1]?.split('/') ?? []
    const text = await request.text()
    const kinds: Record<string, Kind> = { GET: 'read', POST: 'add', PATCH: 'change', DELETE: 'remove' }
    const kind = kinds[request.method] ?? 'read'
    const fault = faults[kind]?.shift() ?? 'fine'
    const act = () => {
      if (kind === 'read') return { status: 200, body: summary() }
      if (kind === 'add') return add(JSON.parse(text))
      const place = lines.findIndex((line) => line.id === id)
      if (detail) {
        const { quantity } = JSON.parse(text) as Line
        lines[place] = { ...(lines[place] as Line), quantity }
        return { status: 200 }
      }
      return request.url.includes('discount-code')
        ? remove(codes, codes.indexOf(id), { status: 204 })
        : remove(lines, place, { status: 200, body: { value: { count: 0 } } })
    }
    const statuses = { cut: 504, lost: 504, busy: 500, refused: 422 }
    const { status, body }: { status: number; body?: unknown } =
      fault === 'fine' || fault === 'lost' ? act() : { status: statuses[fault] }
    return fault === 'fine'
      ? new Response(status === 204 ? null : JSON.stringify(body ?? {}), { status })
      : new Response('{}', { status: statuses[fault] })
  })
  const { dispatch } = testStore()
  dispatch(setBasketId('held'))
  return dispatch
}

const outcomeOf = ({ error }: { error?: unknown }) => {
  if (!error) return 'done'
  return isOutcomeUnknown(error) ? 'unknown' : 'refused'
}
const holding = (lines: Line[]) =>
  lines.map(({ quantity, productId, frequency }) => `${quantity} ${productId} ${frequency ?? 'once'}`).sort()

const { addToBasket, updateBasketQuantity, removeItemFromBasket, removeDiscountCode } = basketApi.endpoints
const food = { baseProductId: 'base', productId: 'food', quantity: 1 }
const repeat = { frequency: 4, frequencyType: 'Weeks', subscriptionType: 'Tidewell' }

test.each<[string, Partial<Record<Kind, Fault[]>>, outcomes: string[], quantity: number]>([
  ['made, its answer lost', { add: ['lost'] }, ['done', 'done'], 2],
  ['not made, as another tab bought the same before', { add: ['busy'] }, ['refused', 'done'], 1],
  ['refused', { add: ['refused'] }, ['refused', 'done'], 1],
  ['made in an outage', { add: ['lost'], read: ['fine', 'cut'] }, ['unknown', 'done'], 1],
  ['lost in an outage', { add: ['cut'], read: ['fine', 'cut', 'cut'] }, ['unknown', 'unknown', 'done'], 1],
  ['not sent, as nobody is there', { read: ['cut'] }, ['refused', 'done'], 1],
  ['made though the basket can’t be read', { read: ['busy'] }, ['done', 'done'], 2],
  ['made in a fault of the shop', { read: ['busy', 'busy'], add: ['lost'] }, ['unknown', 'done'], 1],
])('an addition %s: each press that ends well counts once', async (_, faults, outcomes, quantity) => {
  const lines: Line[] = []
  const dispatch = shopWith(lines, [], { ...faults, read: ['fine', ...(faults.read ?? [])] })
  await dispatch(basketApi.endpoints.getBasket.initiate('held', { subscribe: false }))
  // What was read before is out of date: another tab has been busy.
  lines.push({ id: 'other', productId: 'food', quantity: 1 })
  for (const outcome of outcomes) expect(outcomeOf(await dispatch(addToBasket.initiate(food)))).toBe(outcome)
  expect(holding(lines)).toEqual([`${1 + quantity} food once`])
})

test('one more is added once the shopper has seen that the first arrived', async () => {
  const lines: Line[] = []
  const dispatch = shopWith(lines, [], { add: ['lost'], read: ['fine', 'cut'] })
  expect(outcomeOf(await dispatch(addToBasket.initiate(food)))).toBe('unknown')
  noteBasketSeen()
  await dispatch(addToBasket.initiate(food))
  expect(holding(lines)).toEqual(['2 food once'])
})

test('a pet’s plan that is in the basket already is what was wanted', async () => {
  const plan = { ...food, ...repeat, subscriptionType: 'HealthPlan' }
  const lines: Line[] = []
  const dispatch = shopWith(lines, [], {})
  const addFor = async (globalPetId: string) =>
    dispatch(addToBasket.initiate({ ...plan, subscriptionMetadata: { globalPetId } }))
  expect((await addFor('moss')).data).toEqual({ basketItemId: 'new-1', count: 1 })
  expect((await addFor('moss')).data).toEqual({ basketItemId: 'new-1', count: 1 })
  expect((await addFor('olive')).data).toEqual({ basketItemId: 'new-2', count: 2 })
})

describe.each([
  ['a line of its own', false],
  ['the line that is there', true],
])('to a shop that adds to %s', (_kind, hasOneLineEach) =>
  test.each<[string, Partial<Record<Kind, Fault[]>>, outcome: string, held: string]>([
    ['when all goes well', {}, 'done', '2 food 4'],
    ['whose addition is refused', { add: ['refused'] }, 'refused', '2 food once'],
    ['whose addition isn’t answered', { add: ['lost'] }, 'done', '2 food 4'],
    ['whose addition is lost', { add: ['cut'] }, 'refused', '2 food once'],
    ['whose removal isn’t answered', { remove: ['lost'], change: ['lost'] }, 'done', '2 food 4'],
    ['whose removal is lost', { remove: ['cut'], change: ['cut'] }, 'refused', '2 food 4'],
    ['in an outage', { add: ['lost'], read: ['fine', 'fine', 'cut', 'cut'] }, 'refused', '2 food 4'],
    [
      'in an outage that swallows it',
      { add: ['cut'], read: ['fine', 'fine', 'cut', 'cut'] },
      'refused',
      '2 food once',
    ],
  ])(
    'a line’s switch to repeat delivery %s neither loses nor doubles it',
    async (_, faults, outcome, held) => {
      const lines: Line[] = [{ id: 'line', productId: 'food', quantity: 2 }]
      const dispatch = shopWith(lines, [], faults, hasOneLineEach)
      const press = () =>
        dispatch(switchItemPurchaseType.initiate({ basketItemId: 'line', ...food, ...repeat }))
      expect(outcomeOf(await press())).toBe(outcome)
      // As the next reading of the basket does.
      await dispatch(finishSwitch())
      expect(holding(lines)).toEqual([held])
      await press()
      expect(holding(lines)).toEqual(['2 food 4'])
    },
  ),
)

test('changes whose answers get lost, or that were made before, are done', async () => {
  const lines: Line[] = [{ id: 'line', productId: 'food', quantity: 2 }]
  const codes = ['PAWS10']
  const dispatch = shopWith(lines, codes, { change: ['lost'], remove: ['lost', 'fine', 'lost', 'fine'] })
  const results = [
    await dispatch(updateBasketQuantity.initiate({ basketItemId: 'line', productId: 'food', quantity: 5 })),
    await dispatch(removeDiscountCode.initiate({ discountCode: 'PAWS10' })),
    await dispatch(removeDiscountCode.initiate({ discountCode: 'PAWS10' })),
    await dispatch(removeItemFromBasket.initiate({ basketItemId: 'line' })),
    await dispatch(removeItemFromBasket.initiate({ basketItemId: 'line' })),
  ]
  expect(results.map(outcomeOf)).toEqual(['done', 'done', 'done', 'done', 'done'])
  expect([lines, codes]).toEqual([[], []])
})
