export type Run = { text: string; mark?: 'strong' | 'em' | 'code' | 'link'; href?: string }

export type Block =
  | { type: 'heading'; level: number; runs: Run[] }
  | { type: 'paragraph' | 'quote'; runs: Run[] }
  | { type: 'item'; label: string; runs: Run[] }
  | { type: 'code'; text: string }
  | { type: 'row'; isHeader: boolean; cells: Run[][] }

const marks =
  /\*\*(?<strong>.+?)\*\*|__(?<strong2>.+?)__|`(?<code>[^`]+)`|\[(?<link>[^\]]+)\]\((?<href>[^)\s]+)\)|\*(?<em>[^*\s][^*]*)\*|\b_(?<em2>[^_\s][^_]*)_\b/g

export function parseRuns(text: string): Run[] {
  const runs: Run[] = []
  let end = 0
  for (const match of text.matchAll(marks)) {
    const { strong, strong2, code, link, href, em, em2 } = match.groups ?? {}
    if (match.index > end) runs.push({ text: text.slice(end, match.index) })
    end = match.index + match[0].length
    if (link !== undefined) runs.push({ text: link, mark: 'link', href: href ?? '' })
    else if (code !== undefined) runs.push({ text: code, mark: 'code' })
    else if (strong ?? strong2) runs.push({ text: strong ?? strong2 ?? '', mark: 'strong' })
    else runs.push({ text: em ?? em2 ?? '', mark: 'em' })
  }
  if (end < text.length) runs.push({ text: text.slice(end) })
  return runs
}

const cellsOf = (line: string) =>
  line
    .replace(/^\||\|$/g, '')
    .split('|')
    .map((cell) => parseRuns(cell.trim()))

/** The blocks of a text in the common part of Markdown. */
export function parseMarkdown(content: string): Block[] {
  const blocks: Block[] = []
  let paragraph: { type: 'paragraph' | 'quote'; lines: string[] } | undefined
  let code: string[] | undefined
  const close = () => {
    if (paragraph) blocks.push({ type: paragraph.type, runs: parseRuns(paragraph.lines.join(' ')) })
    paragraph = undefined
  }
  const extend = (type: 'paragraph' | 'quote', line: string) => {
    if (paragraph?.type !== type) close()
    paragraph ??= { type, lines: [] }
    paragraph.lines.push(line)
  }

  for (const raw of content.split(/\r?\n/)) {
    const line = raw.trim()
    if (line.startsWith('```')) {
      if (code) blocks.push({ type: 'code', text: code.join('\n') })
      else close()
      code = code ? undefined : []
      continue
    }
    if (code) {
      code.push(raw)
      continue
    }
    const [, hashes, heading] = /^(#{1,6})\s+(.*)$/.exec(line) ?? []
    const [, bullet, item] = /^([-*+]|\d+\.)\s+(.*)$/.exec(line) ?? []
    if (!line) close()
    else if (line.startsWith('>')) extend('quote', line.slice(1).trim())
    else if (heading !== undefined || item !== undefined || line.startsWith('|')) {
      close()
      const last = blocks.at(-1)
      if (heading !== undefined)
        blocks.push({ type: 'heading', level: hashes?.length ?? 1, runs: parseRuns(heading) })
      else if (item !== undefined)
        blocks.push({ type: 'item', label: bullet?.endsWith('.') ? bullet : '•', runs: parseRuns(item) })
      else if (/^[|\s:-]+$/.test(line) && last?.type === 'row') last.isHeader = true
      else blocks.push({ type: 'row', isHeader: false, cells: cellsOf(line) })
    } else extend('paragraph', line)
  }
  if (code) blocks.push({ type: 'code', text: code.join('\n') })
  close()
  return blocks
}
