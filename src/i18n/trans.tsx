import { cloneElement, Fragment, type ReactElement, type ReactNode } from 'react'

import { fillText, i18n, type TextValues } from './i18n'
import type { Known, TextKey } from './text-key'

type Components = Record<string, ReactElement<{ children?: ReactNode }>>

export type TransProps<Key extends string = string> = {
  /** Key path of the text. */
  i18nKey?: Known<Key>
  /** A ready text, in place of a key. */
  children?: string | string[]
  values?: TextValues
  count?: number
  /** The element that draws each tag's span. */
  components?: Components
}

const taggedSpan = /<([A-Za-z][\w-]*)>([\s\S]*?)<\/\1>/g

/**
 * Texts and values may come from customers and servers, so a tag only ever picks one of the caller's own
 * elements. A tag that the caller doesn't know loses its marks and keeps its words.
 */
const drawSpans = (text: string, components: Components): ReactNode[] => {
  const parts: ReactNode[] = []
  let end = 0
  for (const match of text.matchAll(taggedSpan)) {
    const [whole, tag = '', span = ''] = match
    if (match.index > end) parts.push(text.slice(end, match.index))
    const inner = drawSpans(span, components)
    const key = match.index
    const element = Object.hasOwn(components, tag) ? components[tag] : undefined
    parts.push(element ? cloneElement(element, { key }, ...inner) : <Fragment key={key}>{inner}</Fragment>)
    end = match.index + whole.length
  }
  if (end < text.length) parts.push(text.slice(end))
  return parts
}

/** Draws a tagged text inside a text element: `<Text><Trans i18nKey="…" components={{ Bold: <Text … /> }} /></Text>`. */
export const Trans = <Key extends string>({
  i18nKey,
  children = '',
  values,
  count,
  components = {},
}: TransProps<Key>) => {
  const filled = count === undefined ? values : { ...values, count }
  const ready = Array.isArray(children) ? children.join('') : children
  const text = i18nKey === undefined ? fillText(ready, filled) : i18n.t(i18nKey as TextKey, filled)
  return <>{drawSpans(text, components)}</>
}
