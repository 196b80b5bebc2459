// Made by scripts/design-system-entry.mjs. Run it after adding a component.
import type { ReactElement } from 'react'
import e0 from './components/icon/icon.examples'
import e1 from './components/text/text.examples'

export type Example = { name: string; element: ReactElement }

/** Every component in its states, for the gallery. */
export const examples: Record<string, Example[]> = { icon: e0, text: e1 }
