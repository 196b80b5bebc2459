export const stripLineBreaks = (text: string) => text.replace(/<br\s*\/?>/gi, '\n')

/** A stretch of words that looks the same throughout. */
type Run = { text: string; bold?: boolean; underline?: boolean; italic?: boolean }

/** Characters 160 to 255, by their names. */
const latin =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml'
const characters = new Map([
  ...latin.split(' ').map((name, index) => [name, String.fromCodePoint(160 + index)] as const),
  ...Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", euro: '€', trade: '™', bull: '•' }),
  ...Object.entries({ ndash: '–', mdash: '—', lsquo: '‘', rsquo: '’', ldquo: '“', rdquo: '”', hellip: '…' }),
  ...Object.entries({ le: '≤', ge: '≥' }),
])

const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (whole, decimal?: string, hex?: string, name = '') => {
    const code = decimal ? Number(decimal) : Number.parseInt(hex ?? '', 16)
    return code <= 0x10ffff ? String.fromCodePoint(code) : (characters.get(name as string) ?? whole)
  })

const bold = { bold: true }
const looks = new Map<string, Omit<Run, 'text'>>([
  ['b', bold],
  ['strong', bold],
  ['u', { underline: true }],
  ['i', { italic: true }],
  ['em', { italic: true }],
])
const heading = /^h[1-6]$/
const lookOf = (tag: string) => (heading.test(tag) ? bold : looks.get(tag))

/** How many lines further the words around such a block stand. */
const distanceOf = (tag: string) => {
  if (/^(?:p|blockquote|h[1-6])$/.test(tag)) return 2
  return /^(?:div|section|li|tr|dt|dd)$/.test(tag) ? 1 : 0
}
const isList = (tag: string) => tag === 'ul' || tag === 'ol'
const hasBlocks = /<(?:p|div|ul|ol|li|h[1-6]|table|section|blockquote|dl)\b/i

/** A tag with its attributes; or what isn't meant to be read, with all that it holds. */
const markup =
  /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1\s*>|<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^"'>])*)>/gi

/**
 * Reads a text with HTML in it as words to draw. Nothing of it becomes an element: a tag changes how its words
 * look and where a line ends, or is left out.
 */
export function readHtml(html: string): Run[] {
  // Between blocks, the lines of the source mean nothing; a text without any has its own.
  const source = stripLineBreaks(hasBlocks.test(html) ? html.replaceAll(/\s+/g, ' ') : html)
  const runs: Run[] = []
  const open: string[] = []
  const lists: { next: number }[] = []
  let lines = 0
  let marker = ''

  const add = (words: string) => {
    const text = lines ? words.trimStart() : words
    if (!text) return
    const look = Object.assign({}, ...open.map(lookOf)) as Omit<Run, 'text'>
    runs.push({ ...look, text: (runs.length ? '\n'.repeat(lines) : '') + marker + text })
    lines = 0
    marker = ''
  }
  const endLine = (distance: number) => {
    // A block that begins a list's entry stands beside its marker.
    if (marker) return
    for (let last = runs.at(-1); last; last = runs.at(-1)) {
      last.text = last.text.trimEnd()
      if (last.text) break
      runs.pop()
    }
    lines = Math.max(lines, distance)
  }
  const follow = (tag: string, isEnd: boolean) => {
    if (tag === 'br' && !isEnd) add('\n')
    else if (tag === 'td' || tag === 'th') add(isEnd ? ' ' : '')
    else if (isList(tag)) {
      if (isEnd) lists.pop()
      marker = ''
      endLine(lists.length ? 1 : 2)
      if (!isEnd) lists.push({ next: tag === 'ol' ? 1 : 0 })
    } else {
      if (distanceOf(tag)) endLine(distanceOf(tag))
      const list = lists.at(-1)
      if (tag === 'li' && list && !isEnd) marker = list.next ? `${list.next++}. ` : '• '
    }
    if (!lookOf(tag)) return
    if (!isEnd) open.push(tag)
    else if (open.includes(tag)) open.splice(open.lastIndexOf(tag), 1)
  }

  let end = 0
  for (const match of source.matchAll(markup)) {
    const [whole, , slash, tag, attributes = ''] = match
    add(decode(source.slice(end, match.index)))
    if (tag && !(attributes.endsWith('/') && lookOf(tag.toLowerCase())))
      follow(tag.toLowerCase(), slash === '/')
    end = match.index + whole.length
  }
  add(decode(source.slice(end)))
  return runs
}

/** The words alone. */
export const plainText = (html: string) =>
  readHtml(html)
    .map(({ text }) => text)
    .join('')
