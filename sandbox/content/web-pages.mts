/*
 * Makes the web pages that the app links to: legal texts, a plain notice for other addresses, and
 * a chat with prepared replies. Each function hands a title, a body and a style sheet to page,
 * which puts the document together. The legal page and the notice share a sheet and a header bar,
 * while the chat has its own sheet and a script that runs in the browser.
 */
import { html, logo, Markup, page } from '../core/html.mts'
import type { LegalDocument } from './legal.mts'

/**
 * The scroll margin leaves 16 pixels above a section reached from the list of links. Within the
 * app, legalPage adds a white body background at the end, where it wins over an equal rule before
 * it.
 */
const style = `
main{max-width:680px;margin:0 auto;padding:24px 16px 64px}
header.bar{display:flex;align-items:center;gap:10px;padding:16px;background:#002828;color:#fff;font-weight:800;font-size:20px}
section{scroll-margin-top:16px}
.intro{font-size:18px;color:#525252}
nav ul{list-style:none;padding:0;margin:24px 0;border:1px solid #e3d9ce;border-radius:16px;background:#fff}
nav li+li{border-top:1px solid #f0e6dc}
nav a{display:block;padding:12px 16px;font-weight:700;text-decoration:none}
nav a:hover{text-decoration:underline}
`

/**
 * legalPage passes false to the template in place of this bar when the page is shown within the
 * app; plainPage always has it.
 */
const bar = (title: string) => html`<header class="bar">${logo}${title}</header>`

/** Within the app the page stands without the web site's own header. */
export const legalPage = ({ title, intro, sections }: LegalDocument, isFromApp: boolean) =>
  page(
    `${title} – Tovenwick`,
    html`${!isFromApp && bar('Tovenwick')}
      <main>
        <h1>${title}</h1>
        <p class="intro">${intro}</p>
        <nav aria-label="On this page">
          <ul>
            ${sections.map(({ id, title: name }) => html`<li><a href="#${id}">${name}</a></li>`)}
          </ul>
        </nav>
        ${sections.map(
          ({ id, title: name, paragraphs, points }) =>
            html`<section id="${id}">
              <h2>${name}</h2>
              ${paragraphs.map((text) => html`<p>${text}</p>`)}
              ${
                points &&
                html`<ul>
                  ${points.map((text) => html`<li>${text}</li>`)}
                </ul>`
              }
            </section>`,
        )}
      </main>`,
    // The app's own sheet is white.
    isFromApp ? `${style}body{background:#fff}` : style,
  )

/** Whatever else the app links to on the web site. */
export const plainPage = (title: string) =>
  page(
    `${title} – Tovenwick`,
    html`${bar('Tovenwick')}
      <main>
        <h1>${title}</h1>
        <p class="intro">This page belongs to our web site. You can close it and go back to the app.</p>
      </main>`,
    style,
  )

/**
 * The body fills the height of the window and the list takes what the form leaves over, so
 * messages scroll while the input stays at the bottom. The script sets the class "me" on the
 * visitor's own messages, which moves them to the right.
 */
const chatStyle = `
body{display:flex;flex-direction:column;height:100vh;background:#fffaf5}
ol{flex:1;overflow:auto;list-style:none;margin:0;padding:16px;display:flex;flex-direction:column;gap:10px}
li{max-width:82%;padding:10px 14px;border-radius:16px 16px 16px 4px;background:#fff;box-shadow:0 1px 4px #0022281f}
li.me{align-self:flex-end;border-radius:16px 16px 4px 16px;background:#00871e;color:#fff}
form{display:flex;gap:8px;padding:12px 16px;background:#fff;border-top:1px solid #f0e6dc}
input{flex:1;min-width:0;height:48px;border:1px solid #757575;border-radius:24px;padding:0 18px;font:inherit}
button{height:48px;padding:0 22px;border:0;border-radius:24px;background:#00871e;color:#fff;font:inherit;font-weight:800;cursor:pointer}
`

/**
 * This is text here and becomes code only in the browser, so a backtick or a dollar sign with a
 * brace inside it would be taken by the surrounding template. Messages go in through textContent,
 * so typed tags show as plain characters. Each reply comes after 900 milliseconds. The first three
 * are used up by shift, and the last stays: a fourth and a fifth message both get "Happy to help".
 */
const chatScript = `
const list = document.querySelector('ol'), form = document.querySelector('form')
const answers = [
  'Thanks! Let me have a look at that for you.',
  'Could you tell me your order number, if it’s about an order?',
  'I’ve passed this on to a colleague who knows more. You’ll get an e-mail within the hour.',
  'Happy to help. Give your pets a cuddle from me!',
]
const say = (text, mine) => {
  const item = list.appendChild(document.createElement('li'))
  item.textContent = text
  if (mine) item.className = 'me'
  item.scrollIntoView({ block: 'end' })
}
form.addEventListener('submit', (event) => {
  event.preventDefault()
  const text = form.elements.message.value.trim()
  if (!text) return
  say(text, true)
  form.reset()
  setTimeout(() => say(answers.length > 1 ? answers.shift() : answers[0]), 900)
})
`

/**
 * The script must stand after the list and the form, because it looks both up as soon as it runs.
 * It reads the field by its name, "message", so that name has to stay the same in both places.
 */
export const chatPage = () =>
  page(
    'Live chat – Tovenwick',
    html`<ol aria-live="polite" aria-label="Conversation">
        <li>Hello, I’m Ellie from customer care. How can I help you and your pets today?</li>
      </ol>
      <form>
        <input name="message" aria-label="Your message" placeholder="Write a message" autocomplete="off" />
        <button>Send</button>
      </form>
      ${new Markup(`<script>${chatScript}</script>`)}`,
    chatStyle,
  )
