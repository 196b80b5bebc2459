/*
 * Builds the pages that stand outside the shop: the bank's question, the word of thanks after it,
 * PayPal's approval and the device check. The first and third carry the payment's key in a hidden
 * field, so the form that comes back names its payment without a session or a login. The device
 * page instead posts its answer to the web view or the parent frame. That answer is stringified
 * twice, once into JSON text and once into a script literal, so the receiver gets text that it has
 * to parse.
 */
import { html, Markup, page } from '../core/html.mts'
import type { Payment } from './payments.mts'

/**
 * Comes first in both style sheets below, so their rules win over these where the selectors are
 * equal: PayPal's buttons get a radius of 24px in place of 8px.
 */
const common = `
body{min-height:100vh;display:flex;justify-content:center;background:#fff}
main{width:100%;max-width:440px;padding:24px 20px 32px}
dl{margin:20px 0;border-top:1px solid #dde1e8}
dl div{display:flex;justify-content:space-between;gap:16px;padding:12px 0;border-bottom:1px solid #dde1e8}
dt{color:#565d6b}dd{margin:0;font-weight:700;text-align:right}
button{display:block;width:100%;min-height:48px;margin-top:12px;border-radius:8px;font:inherit;font-weight:700;cursor:pointer}
`

const bank = `${common}
header{display:flex;align-items:center;justify-content:space-between;padding-bottom:16px;margin-bottom:24px;border-bottom:1px solid #dde1e8;
color:#1b2a57;font-weight:800;font-size:18px}
header span:last-child{font-size:13px;font-weight:700;color:#565d6b}
h1{font-size:24px;color:#1b2a57}
p{margin:0;color:#3b4250}
.yes{border:0;background:#1b2a57;color:#fff}.yes:hover{background:#2b3f7d}
.no{border:1px solid #1b2a57;background:#fff;color:#1b2a57}.no:hover{background:#f1f3f9}
small{display:block;margin-top:20px;color:#565d6b;text-align:center}
`

const payPal = `${common}
header{text-align:center;font-size:28px;font-weight:800;font-style:italic;color:#003087;margin-bottom:20px}
header span{color:#0070e0}
h1{font-size:24px;text-align:center;color:#001c64}
p{margin:0;text-align:center;color:#3b4250}
button{border-radius:24px}
.yes{border:0;background:#0070e0;color:#fff}.yes:hover{background:#005ebc}
.no{border:0;background:none;color:#0059b3;text-decoration:underline}
`

/**
 * Takes pounds, not pence: 12.5 becomes £12.50.
 */
const inPounds = (amount: number) => `£${amount.toFixed(2)}`

/**
 * Both buttons submit the same form, and a browser sends only the one pressed, so "decision"
 * arrives as either "approve" or "refuse". Changing these values means changing whatever reads the
 * form.
 */
const buttons = (yes: string, no: string) => html`
  <button class="yes" name="decision" value="approve">${yes}</button>
  <button class="no" name="decision" value="refuse">${no}</button>
`

/** What the card's bank shows to make sure that its customer is paying. */
export const challengePage = ({ amount, with: paid, key }: Payment, back: string) =>
  page(
    'Approve your payment',
    html`<main>
      <header><span>Northgate Bank</span><span>Secure payment check</span></header>
      <h1>Is this you?</h1>
      <p>Check the details, then approve the payment.</p>
      <dl>
        <div>
          <dt>Paying</dt>
          <dd>Tovenwick</dd>
        </div>
        <div>
          <dt>Amount</dt>
          <dd>${inPounds(amount)}</dd>
        </div>
        <div>
          <dt>Card</dt>
          <dd>•••• ${paid.method === 'Card' && paid.endOfCardNumber}</dd>
        </div>
      </dl>
      <form method="post" action="/bank/verify">
        <input type="hidden" name="jwt" value="${key}" />
        <input type="hidden" name="back" value="${back}" />
        ${buttons('Approve payment', 'This isn’t me')}
      </form>
      <small>A test page: no money moves.</small>
    </main>`,
    bank,
  )

/**
 * Takes no payment, so it reads the same after an approval and a refusal, and the outcome has to
 * be asked for elsewhere.
 */
export const challengeOverPage = () =>
  page(
    'Back to the shop',
    html`<main>
      <header><span>Northgate Bank</span><span>Secure payment check</span></header>
      <h1>Thank you</h1>
      <p role="status">We’re taking you back to the shop.</p>
    </main>`,
    bank,
  )

/**
 * An amount of 0 means that nothing is bought now and only a plan's later payments are agreed to,
 * which changes the heading. The key goes back as "token" here, where the bank's form calls it
 * "jwt".
 */
export const payPalPage = ({ amount, key }: Payment) =>
  page(
    'Pay with PayPal',
    html`<main>
      <header aria-label="PayPal">Pay<span>Pal</span></header>
      <h1>${amount ? `Pay ${inPounds(amount)} to Tovenwick` : 'Let Tovenwick take your plan’s payments'}</h1>
      <p>A test page: no money moves.</p>
      <dl>
        <div>
          <dt>Pay with</dt>
          <dd>PayPal balance</dd>
        </div>
      </dl>
      <form method="post" action="/paypal/approve">
        <input type="hidden" name="token" value="${key}" />
        ${buttons('Complete purchase', 'Cancel and return to Tovenwick')}
      </form>
    </main>`,
    payPal,
  )

/** Tells the app, in its web view or in a frame of its page, that the device is known. */
export const deviceDataPage = (answer: { ddcSessionId: string }) =>
  page(
    'Device check',
    new Markup(`<script>
const answer = ${JSON.stringify(JSON.stringify(answer))}
if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(answer)
else if (window.parent !== window) window.parent.postMessage(answer, '*')
</script>`),
  )
