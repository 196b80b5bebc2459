/** Text that is markup already: it isn’t escaped again. */
export class Markup {
  text: string
  constructor(text: string) {
    this.text = text
  }
}

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

type Insert = string | number | false | undefined | Markup | Insert[]

const insert = (value: Insert): string => {
  if (value instanceof Markup) return value.text
  if (Array.isArray(value)) return value.map(insert).join('')
  return value === undefined || value === false
    ? ''
    : String(value).replace(/[&<>"]/g, (sign) => escapes[sign] ?? '')
}

/** Page text; what is inserted is escaped, unless it was made by `html` itself. */
export const html = (parts: TemplateStringsArray, ...values: Insert[]) =>
  new Markup(parts.reduce((text, part, index) => text + insert(values[index - 1]) + part))

const style = `
@font-face{font-family:Nunito;font-weight:400;src:url(/idp/fonts/400)}
@font-face{font-family:Nunito;font-weight:700;src:url(/idp/fonts/700)}
@font-face{font-family:Nunito;font-weight:800;src:url(/idp/fonts/800)}
*{box-sizing:border-box}
body{margin:0;background:#fffaf5;color:#2a2a2a;font:16px/1.5 Nunito,system-ui,sans-serif}
a{color:#00691a}
h1,h2{color:#002828;font-weight:800;line-height:1.2;text-wrap:balance}
h1{font-size:28px;margin:0 0 8px}
h2{font-size:20px;margin:32px 0 8px}
:focus-visible{outline:3px solid #0059ab;outline-offset:2px}
`

export const page = (title: string, content: Insert, extraStyle = '') =>
  html`<!doctype html>
    <html lang="en-GB">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <link rel="icon" href="data:," />
      <style>
        ${new Markup(style + extraStyle)}
      </style>
      <body>
        ${content}
      </body>
    </html>`.text

export const logo = html`<svg viewBox="0 0 32 32" width="32" height="32" aria-hidden="true" fill="#c3eb32">
  <ellipse cx="6" cy="14" rx="3.4" ry="4.4" transform="rotate(-24 6 14)" />
  <ellipse cx="12.4" cy="7.6" rx="3.4" ry="4.8" transform="rotate(-6 12.4 7.6)" />
  <ellipse cx="19.6" cy="7.6" rx="3.4" ry="4.8" transform="rotate(6 19.6 7.6)" />
  <ellipse cx="26" cy="14" rx="3.4" ry="4.4" transform="rotate(24 26 14)" />
  <path
    d="M16 14c4.4 0 9 5.400 9 9.600 0 3-2.300 4.700-4.800 4.300-1.600-.3-2.700-.8-4.200-.8s-2.600.5-4.200.8C9.300 28.300 7 26.600 7 23.600 7 19.400 11.600 14 16 14z"
  />
</svg>`
