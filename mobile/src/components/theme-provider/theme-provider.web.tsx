import type { ReactNode } from 'react'
import type { theme } from '../../tokens/themes'
import { pageStyle } from './parts/page-style'
import { ThemeContext } from './parts/theme-context'

/** Makes the theme known below it. The page draws at once; the typeface takes over when it has arrived. */
export const ThemeProvider = (props: { theme: typeof theme; children: ReactNode }) => (
  <ThemeContext value={props.theme}>
    <style href="design-system" precedence="low">
      {pageStyle}
    </style>
    {props.children}
  </ThemeContext>
)
