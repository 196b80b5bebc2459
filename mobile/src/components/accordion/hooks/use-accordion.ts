import { useEffect, useState } from 'react'

import { checkArraysEquality } from '../../../utilities/check-arrays-equality'
import type { AccordionProps } from '../accordion'

export type ExpandedState = Record<string, boolean>

type Options = Pick<
  AccordionProps,
  'data' | 'isExpandMultiple' | 'openFirstItem' | 'onSectionToggle' | 'onExpandedStateChange'
>

/** Holds which sections are open, by label, for as long as the labels stay the same. */
export function useAccordion({
  data,
  isExpandMultiple = false,
  openFirstItem = false,
  onSectionToggle,
  onExpandedStateChange,
}: Options) {
  const labels = data.map((item) => item.label)
  const fresh = (): ExpandedState =>
    Object.fromEntries(labels.map((label) => [label, openFirstItem && label === labels[0]]))
  // The labels are kept beside the record, which orders and merges its keys in its own way.
  const [held, setHeld] = useState(() => ({ labels, expanded: fresh() }))
  if (!checkArraysEquality(labels, held.labels)) setHeld({ labels, expanded: fresh() })

  const { expanded } = held
  useEffect(() => onExpandedStateChange?.(expanded), [expanded, onExpandedStateChange])

  const toggle = (label: string) => {
    const opens = !expanded[label]
    const others = isExpandMultiple ? expanded : Object.fromEntries(labels.map((other) => [other, false]))
    setHeld({ labels, expanded: { ...others, [label]: opens } })
    if (opens) onSectionToggle?.(labels.indexOf(label))
  }
  return { expanded, toggle }
}
