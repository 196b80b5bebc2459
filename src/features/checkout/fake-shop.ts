import type { PaymentResult } from '@/api/contract/checkout'

/** What became of money. It is taken at `takenAt`, unless that never comes. */
export type Charge = {
  paymentId: string
  checkoutId: string
  /** Counts the orders that the basket was emptied by before. */
  round: number
  amount: number
  /** Who sent it, when, and what the basket cost by then. */
  sentBy: string | null
  sentAt: number
  price: number
  /** The customer, unless it was a guest. */
  owner: string | null
  state: 'underWay' | 'Challenged' | 'Authorised' | 'Failed'
  /** The shopper has told the bank whether it is them. */
  isAnswered?: boolean
  takenAt?: number
}

/** How a request fares: the answer can be lost though the server acts, at once or much later. */
export type Fate =
  | 'answered'
  /** It is carried out after three seconds, and answered three seconds later. */
  | 'slow'
  /** It is carried out, and its answer given up after a minute. */
  | 'silent'
  | 'lostOnTheWay'
  | 'answerLost'
  | 'refused401'
  | 'refused429'
  | 'failed500'
  /** What is asked for is refused for the time being: as unknown, or in other words. */
  | 'refused404'
  | 'refused400'
  | 'refused409'
  | 'late14'
  | 'late90'
  | 'late400'

/** The basket that was ordered is unknown from then on, still sold, or empty and there for the next goods. */
export type Habit = 'forgets' | 'keeps' | 'empties'

/** Money on its way, of which nobody knows whether it will arrive. */
type Open = { round: number; from: number; to: number }
type Checkout = { owner: string | null; round: number; charge?: Charge }
/** What the bodies of requests may hold. */
type RequestBody = { checkoutId?: string; totalAmount?: number; productId?: string }
type Call = { line: string; body: RequestBody; token: string | undefined; sentBy: string | null }
type Sent = Pick<Charge, 'sentBy' | 'sentAt' | 'price'>
type Answer = { status?: number; body?: unknown; location?: string }

type Work = (lock: { name: string } | null) => Promise<unknown>

const latency = 50
const slowness = 3000
const isPayment = (line: string) => /submit-|capture-/.test(line)
const never = new Promise<never>(() => undefined)

/**
 * A small retailer with one basket. It sells it as it stands, takes money by card and PayPal, and makes orders. Whoever
 * begins another basket has gone on.
 */
export class FakeShop {
  product = 'bowl'
  quantity = 1
  changedAt = 0
  round = 0
  /** The checkouts that were ordered, by round. */
  readonly orders: string[] = []
  readonly charges: Charge[] = []
  readonly open: Open[] = []
  /** What every request of the kind meets from now on. */
  paymentFate: Fate = 'answered'
  orderFate: Fate = 'answered'
  /** A card is refused with a payment that has failed, or without one. */
  cardAnswer: 'Authorised' | 'Challenged' | 'Failed' | 'refused' = 'Authorised'
  /** Nobody reaches the server before. */
  offlineUntil = 0
  /** Apps that have ended hear nothing any more. */
  readonly ended = new Set<string | null>()
  readonly #checkouts = new Map<string, Checkout>()
  /** What was approved on PayPal's page, by checkout. */
  readonly #payPal = new Map<string, number>()
  readonly #pause: (milliseconds: number) => Promise<void>
  readonly #habit: Habit

  /** Its time goes on when an app ends. */
  constructor(habit: Habit, pause: (milliseconds: number) => Promise<void>) {
    this.#habit = habit
    this.#pause = pause
  }

  /** Of what the basket holds, or held last. */
  get orderId() {
    return this.orders[this.round]
  }

  get price() {
    return this.quantity * 10
  }

  change() {
    if (this.orderId) return
    this.quantity += 1
    this.changedAt = Date.now()
  }

  get isEmpty() {
    return this.#habit === 'empties' && this.orderId !== undefined
  }

  /** The next goods go into the emptied basket. */
  fill(product: string) {
    this.round += 1
    this.product = product
    this.quantity = 1
    this.changedAt = Date.now()
  }

  get isOffline() {
    return Date.now() < this.offlineUntil
  }

  /** The shopper answers a bank's question, and after a while the server knows. */
  async answerBank(paymentId: string, isApproved: boolean, lag: number) {
    const charge = this.charges.find((each) => each.paymentId === paymentId)
    if (charge?.state !== 'Challenged') return
    charge.isAnswered = true
    this.open.push({ round: charge.round, from: Date.now(), to: Date.now() + lag })
    await this.#pause(lag)
    this.#finish(charge, isApproved)
  }

  /** The shopper comes back to a question that was left, where the app doesn't see it. */
  answerOldQuestion(isApproved: boolean) {
    const charge = this.charges.find(({ state, isAnswered }) => state === 'Challenged' && !isAnswered)
    if (charge) this.#finish(charge, isApproved)
  }

  #finish(charge: Charge, isTaken: boolean) {
    charge.state = isTaken ? 'Authorised' : 'Failed'
    if (!isTaken) return
    charge.takenAt = Date.now()
    const checkout = this.#checkouts.get(charge.checkoutId)
    if (checkout) checkout.charge = charge
  }

  #charge(checkoutId: string, amount: number, sent: Sent): Charge {
    const charge: Charge = {
      paymentId: `p${this.charges.length}`,
      checkoutId,
      amount,
      ...sent,
      round: this.round,
      owner: this.#checkouts.get(checkoutId)?.owner ?? null,
      state: 'underWay',
    }
    this.charges.push(charge)
    return charge
  }

  #payByCard({ checkoutId = '', totalAmount }: RequestBody, sent: Sent): Answer {
    if (totalAmount !== this.price || this.cardAnswer === 'refused') return { status: 422, body: {} }
    const charge = this.#charge(checkoutId, this.price, sent)
    const { paymentId } = charge
    if (this.cardAnswer === 'Challenged') charge.state = 'Challenged'
    else this.#finish(charge, this.cardAnswer === 'Authorised')
    const { state: status } = charge
    const threeDChallengeResponse = { metadata: 'm', jwt: 'j' }
    return { body: { status, paymentId, threeDChallengeResponse } satisfies PaymentResult }
  }

  #capture({ checkoutId = '' }: RequestBody, sent: Sent): Answer {
    const amount = this.#payPal.get(checkoutId)
    if (amount === undefined) return { status: 422, body: {} }
    this.#finish(this.#charge(checkoutId, amount, sent), true)
    return { status: 204 }
  }

  #order(checkoutId: string): Answer {
    const checkout = this.#checkouts.get(checkoutId)
    if (this.orders.includes(checkoutId)) return { status: 201, location: `/orders/${checkoutId}` }
    if (checkout?.round !== this.round || this.orderId) return { status: 404 }
    if (!checkout.charge) return { status: 400, body: 'No' }
    this.orders[this.round] = checkoutId
    return { status: 201, location: `/orders/${checkoutId}` }
  }

  #act({ line, body, token }: Call, sent: Sent): Answer {
    const [method = '', path = ''] = line.split(' ')
    const [area, id = ''] = path.split('/')
    const checkoutId = area === 'checkout' ? id : (body.checkoutId ?? '')
    const { owner, round = this.round } = this.#checkouts.get(checkoutId) ?? {}
    if (owner && owner !== token) return { status: 404 }
    if (line === 'POST orders') return this.#order(checkoutId)
    if (area === 'payments') return { body: { status: this.charges.find((c) => c.paymentId === id)?.state } }
    if (line === 'GET customers/me/basket/latest') return { body: 'basket' }
    if (line === 'POST basket/create')
      return { status: 201, location: `/basket/${this.#habit === 'empties' ? 'basket' : 'another'}` }
    if (line.endsWith('/items/one-time-purchase')) {
      if (!this.isEmpty) return { status: 409 }
      this.fill(body.productId ?? '')
      return { body: { basketItemId: '1', count: 1 } }
    }
    if (area === 'basket' && this.isEmpty) return { body: { items: [], count: 0, discounts: [] } }
    if (round !== this.round || (this.orderId && this.#habit !== 'keeps')) return { status: 404 }
    if (line === 'POST checkout') {
      const created = `c${this.#checkouts.size}`
      this.#checkouts.set(created, { owner: token ?? null, round })
      return { status: 201, location: `/checkout/${created}` }
    }
    if (area === 'basket') {
      const { product: productId, quantity } = this
      return { body: { items: [{ productId, quantity }], count: 1, discounts: [] } }
    }
    if (line === 'POST payment/submit-payment') return this.#payByCard(body, sent)
    if (line === 'POST paypal/orders/create') {
      this.#payPal.set(checkoutId, this.price)
      return { body: { approvalUrl: 'https://pay' } }
    }
    if (line === 'POST paypal/orders/capture-payment') return this.#capture(body, sent)
    return method === 'GET'
      ? { body: { totalPrice: this.price, deliveryMethod: 'HomeDelivery', items: [] } }
      : { status: 204 }
  }

  #fateOf(line: string) {
    if (line === 'POST orders' || line.startsWith('GET payments/')) return this.orderFate
    return isPayment(line) ? this.paymentFate : 'answered'
  }

  async #answer(call: Call): Promise<Answer> {
    const sent = { sentBy: call.sentBy, sentAt: Date.now(), price: this.price }
    const fate = this.#fateOf(call.line)
    await this.#pause(latency)
    if (fate === 'lostOnTheWay' || this.isOffline) throw new TypeError('Failed to fetch')
    if (fate === 'refused401') return { status: 401 }
    if (fate === 'refused429') return { status: 429 }
    if (fate === 'failed500') return { status: 500 }
    if (fate === 'refused404') return { status: 404 }
    if (fate === 'refused400') return { status: 400, body: 'No' }
    if (fate === 'refused409') return { status: 409 }
    const open = { round: this.round, from: sent.sentAt, to: Infinity }
    if (isPayment(call.line)) this.open.push(open)
    const act = () => {
      open.to = Date.now()
      return this.#act(call, sent)
    }
    if (fate.startsWith('late')) {
      void this.#pause(Number(fate.slice(4)) * 1000).then(act)
      return { status: 504 }
    }
    if (fate === 'slow') await this.#pause(slowness)
    const answer = act()
    if (fate === 'silent') await this.#pause(60_000)
    await this.#pause(fate === 'slow' ? slowness : latency)
    if (fate === 'answerLost' || fate === 'silent' || this.isOffline) throw new TypeError('Failed to fetch')
    return answer
  }

  async #answerOrNot(tab: string | null, call: Call): Promise<Answer> {
    try {
      return await this.#answer(call)
    } catch (error) {
      if (this.ended.has(tab)) return never
      throw error
    }
  }

  readonly fetch = async ({ url, method, headers, body }: FakeRequest) => {
    const sentBy = headers.get('x-qdx-correlation-session-id')
    const {
      status = 200,
      body: content,
      location,
    } = await this.#answerOrNot(sentBy, {
      line: `${method} ${url.replace(/.*api\/v1\//, '')}`,
      body: body ? (JSON.parse(body) as RequestBody) : {},
      token: headers.get('authorization')?.slice('Bearer '.length),
      sentBy,
    })
    if (this.ended.has(sentBy)) return never
    const text = typeof content === 'string' ? content : JSON.stringify(content ?? '')
    const answer = {
      status,
      ok: status < 300,
      headers: new Headers(location ? { location } : {}),
      text: () => Promise.resolve(text),
      clone: () => answer,
    }
    return answer
  }
}

/** As much of a request as is needed, and without the real one's streams, which keep to no simulated time. */
export class FakeRequest {
  readonly url: string
  readonly method: string
  readonly headers: Headers
  readonly body: string | undefined
  constructor(
    url: string,
    { method = 'GET', headers, body }: Partial<FakeRequest> & Pick<FakeRequest, 'headers'>,
  ) {
    this.url = url
    this.method = method
    this.headers = headers
    this.body = body
  }
}

/** The locks of a browser; those of an app that ends are free again with a new set of them. */
export class FakeLocks {
  readonly #tails = new Map<string, Promise<unknown>>()

  request(name: string, { ifAvailable }: { ifAvailable?: boolean }, work: Work) {
    if (ifAvailable && this.#tails.has(name)) return work(null)
    const run = (this.#tails.get(name) ?? Promise.resolve()).then(() => work({ name }))
    const tail = run
      .catch(() => undefined)
      .then(() => {
        if (this.#tails.get(name) === tail) this.#tails.delete(name)
      })
    this.#tails.set(name, tail)
    return run
  }

  query() {
    return Promise.resolve({ held: [...this.#tails.keys()].map((name) => ({ name })) })
  }
}
