import { useEffect, type ReactNode } from 'react'

import type { theme } from '../../tokens/themes'
import { keepInSight } from './parts/keep-in-sight'
import { pageStyle } from './parts/page-style'
import { pressByKeyboard } from './parts/press-by-keyboard'
import { watchPresses } from './parts/press-watch'
import { radioKeys } from './parts/radio-keys'
import { ThemeContext } from './parts/theme-context'

/** Makes the theme known below it. The page draws at once; the typeface takes over when it has arrived. */
export function ThemeProvider(props: { theme: typeof theme; children: ReactNode }) {
  useEffect(pressByKeyboard, [])
  useEffect(radioKeys, [])
  useEffect(keepInSight, [])
  useEffect(watchPresses, [])
  return (
    <ThemeContext value={props.theme}>
      <style href="design-system" precedence="low">
        {pageStyle}
      </style>
      {props.children}
    </ThemeContext>
  )
}
