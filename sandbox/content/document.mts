import type { FastifyRequest } from 'fastify'

import type { ContentImage, PortableTextBlock } from '../../src/api/contract/content.ts'

/** What a document may depend on. */
export interface Reader {
  /** The catalogue slug or name that the page is for; empty when none was asked for. */
  entity: string
  picture: (name: string, altText?: string) => ContentImage
  request: FastifyRequest
}

export type Documents = Record<string, (reader: Reader) => object>

/**
 * Rich text from plain lines: "## " begins a heading, "- " a list item, "1. " a numbered one;
 * **words** are bold.
 */
export const richText = (...lines: string[]): PortableTextBlock[] =>
  lines.map((line, index) => {
    const [, mark = '', words = line] = /^(## |- |1\. )(.*)$/s.exec(line) ?? []
    const listItem = { '- ': 'bullet', '1. ': 'number' }[mark]
    return {
      _type: 'block',
      _key: `line-${index}`,
      style: mark === '## ' ? 'h3' : 'normal',
      ...(listItem && { listItem, level: 1 }),
      markDefs: [],
      children: words.split('**').map((text, part) => ({
        _type: 'span',
        _key: `line-${index}-${part}`,
        text,
        marks: part % 2 ? ['strong'] : [],
      })),
    }
  })
