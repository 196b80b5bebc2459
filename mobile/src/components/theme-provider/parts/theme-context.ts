import { createContext } from 'react'

import type { theme } from '../../../tokens/themes'

export const ThemeContext = createContext<typeof theme | undefined>(undefined)
