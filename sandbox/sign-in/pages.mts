/*
 * Builds the HTML of the sign-in, account creation, password change and signed-out pages. Each
 * goes through frame, which sets the title, an introduction, an optional error and the content in
 * the same layout. The pages keep no state: whoever calls them passes in the error and the email
 * address to show again. The forms name no address to post to, so the browser sends them back to
 * the address of the page, query included, and the names of fields and buttons are what the
 * receiver has to go by.
 */
import { html, logo, page, type Markup } from '../core/html.mts'
import { demoPassword, type Account } from '../customers/accounts.mts'

const style = `
body{min-height:100vh;background:#002828;display:flex;flex-direction:column;align-items:center}
header{display:flex;align-items:center;gap:10px;padding:28px 16px 20px;color:#fff;font-size:24px;font-weight:800}
main{width:100%;max-width:460px;flex:1;background:#fff;border-radius:24px 24px 0 0;padding:28px 24px 32px}
@media(min-width:520px){main{flex:none;border-radius:24px;margin-bottom:40px;padding:36px 40px}}
p{margin:0 0 20px;color:#525252}
label{display:block;font-weight:700;margin:16px 0 4px}
input{width:100%;height:48px;border:1px solid #757575;border-radius:8px;padding:0 14px;font:inherit;color:inherit}
button,.link{font:inherit;cursor:pointer}
.main{width:100%;min-height:48px;margin-top:24px;border:0;border-radius:24px;background:#00871e;color:#fff;font-weight:800}
.main:hover{background:#006b17}
.plain{display:block;width:100%;min-height:44px;margin-top:8px;border:0;background:none;color:#002828;font-weight:700;
text-decoration:underline;text-align:center;line-height:44px}
.alert{padding:12px 14px;border-radius:8px;background:#fff0f0;color:#a31b13;font-weight:700;margin:0 0 8px}
.or{display:flex;align-items:center;gap:12px;margin:24px 0 12px;color:#525252;font-size:14px}
.or::before,.or::after{content:"";flex:1;border-top:1px solid #d6d6d6}
.person{display:flex;align-items:center;gap:12px;width:100%;min-height:60px;margin-top:8px;padding:8px 14px;text-align:left;
border:1px solid #d6d6d6;border-radius:16px;background:#fff;color:inherit}
.person:hover{background:#f0fff0;border-color:#00871e}
.person i{flex:none;width:40px;height:40px;border-radius:20px;background:#f0e6dc;color:#002828;font:800 16px/40px Nunito;text-align:center}
.person b{display:block;line-height:1.3}
.person small{display:block;color:#525252;font-size:14px;line-height:1.3}
.row{display:grid;grid-template-columns:1fr 1fr;gap:12px}
`

/**
 * The title serves both the browser tab and the heading. Without an error there is no alert box at
 * all, so role="alert" in a page means that something was refused.
 */
const frame = (title: string, intro: string, error: string | undefined, content: Markup | undefined) =>
  page(
    `${title} – Tovenwick`,
    html`<header>${logo}Tovenwick</header>
      <main>
        <h1>${title}</h1>
        <p>${intro}</p>
        ${error && html`<div class="alert" role="alert">${error}</div>`} ${content}
      </main>`,
    style,
  )

/**
 * A button's name and value are sent only when that button is pressed, so cancel=1 arrives for
 * this one alone. Without formnovalidate the empty required fields would keep the browser from
 * sending the form.
 */
const cancel = html`<button class="plain" name="cancel" value="1" formnovalidate>Cancel</button>`

/**
 * Both are missing when a page is first shown. After a refusal they carry the message and what was
 * typed, so that the customer needn't type the address again; passwords are never filled in.
 */
interface PageInput {
  error?: string
  email?: string
}

/**
 * Sends the customer's email address as person, with no password needed in the form:
 * formnovalidate lets it go while the fields above are empty. The circle with the initials is
 * hidden from screen readers, as the full name follows it.
 */
const personButton = ({ customer, about }: Account) =>
  html`<button class="person" name="person" value="${customer.email.emailAddress}" formnovalidate>
    <i aria-hidden="true">${customer.firstName?.[0]}${customer.lastName?.[0]}</i>
    <span>
      <b>${customer.firstName} ${customer.lastName}</b>
      <small>${about}</small>
    </span>
  </button>`

/**
 * The order of the buttons matters: Enter in a field presses the first submit button of the form.
 * "Sign in" must therefore stay ahead of the demo customers and Cancel, or Enter would carry on as
 * somebody else. The link to the other page is handed in complete, since this page doesn't know
 * the query it was opened with.
 */
export const signInPage = ({
  error,
  email,
  people,
  createLink,
}: PageInput & { people: Account[]; createLink: string }) =>
  frame(
    'Welcome back',
    'Sign in to your Tovenwick account.',
    error,
    html`<form method="post">
      <label for="email">Email address</label>
      <input id="email" name="email" type="email" autocomplete="username" required value="${email}" />
      <label for="password">Password</label>
      <input id="password" name="password" type="password" autocomplete="current-password" required />
      <button class="main">Sign in</button>
      <a class="plain" href="${createLink}">Create an account</a>
      <div class="or">or carry on as a demo customer</div>
      ${people.map(personButton)}
      <p style="margin:16px 0 0;font-size:14px">Their password is ${demoPassword}</p>
      ${cancel}
    </form>`,
  )

/**
 * The password field is called newPassword here and on the page for changing it, while password
 * stands for an existing one. The minimum of 8 characters is stated in both the label and
 * minlength, which must change together. The browser alone applies it, so the receiver of the form
 * can't count on it.
 */
export const createAccountPage = ({ error, email, signInLink }: PageInput & { signInLink: string }) =>
  frame(
    'Create your account',
    'One account for shopping, your pets and Tovenwick Club.',
    error,
    html`<form method="post">
      <div class="row">
        <div>
          <label for="firstName">First name</label>
          <input id="firstName" name="firstName" autocomplete="given-name" required />
        </div>
        <div>
          <label for="lastName">Last name</label>
          <input id="lastName" name="lastName" autocomplete="family-name" required />
        </div>
      </div>
      <label for="email">Email address</label>
      <input id="email" name="email" type="email" autocomplete="username" required value="${email}" />
      <label for="newPassword">Password, at least 8 characters</label>
      <input
        id="newPassword"
        name="newPassword"
        type="password"
        autocomplete="new-password"
        minlength="8"
        required
      />
      <button class="main">Create account</button>
      <a class="plain" href="${signInLink}">I already have an account</a>
      ${cancel}
    </form>`,
  )

/**
 * Asks for the email address and the current password as well, so the form holds all that is
 * needed to tell whose password changes. Nothing on the page compares the two new passwords; the
 * receiver gets them as newPassword and confirmPassword. The minimum length stands in the
 * introduction and in minlength.
 */
export const changePasswordPage = ({ error, email }: PageInput) =>
  frame(
    'Change your password',
    'Choose a new one of at least 8 characters.',
    error,
    html`<form method="post">
      <label for="email">Email address</label>
      <input id="email" name="email" type="email" autocomplete="username" required value="${email}" />
      <label for="password">Current password</label>
      <input id="password" name="password" type="password" autocomplete="current-password" required />
      <label for="newPassword">New password</label>
      <input
        id="newPassword"
        name="newPassword"
        type="password"
        autocomplete="new-password"
        minlength="8"
        required
      />
      <label for="confirmPassword">New password again</label>
      <input
        id="confirmPassword"
        name="confirmPassword"
        type="password"
        autocomplete="new-password"
        required
      />
      <button class="main">Save new password</button>
      ${cancel}
    </form>`,
  )

/**
 * Has neither a form nor a link, as there is nothing left to do here.
 */
export const signedOutPage = () =>
  frame('You’re signed out', 'You can close this window.', undefined, undefined)
