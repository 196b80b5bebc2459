import type { ReactNode } from 'react'

import type { PortableTextBlock } from '@/api/contract/content'

/** A word that stands for "{name}" in an answer. */
export type AccordionHyperlink = { name: string; title: string }
export type AccordionVideo = { title: string; sourceUrl: string; thumbnailUrl: string }

/** An answer; the parts that it has are shown in this order. */
export type AccordionContent = {
  bodyPortableText?: PortableTextBlock[]
  bodyText?: string
  hyperlinks?: AccordionHyperlink[]
  htmlText?: string
  customElement?: ReactNode
  videos?: AccordionVideo[]
  /** Where a press on the answer leads. */
  ctaDestination?: string
}

export type AccordionElement = { title: string; content?: AccordionContent }
