import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular'
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold'
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold'
import { Nunito_800ExtraBold } from '@expo-google-fonts/nunito/800ExtraBold'
import { useFonts } from 'expo-font'
import type { ReactNode } from 'react'

import type { theme } from '../../tokens/themes'
import { ThemeContext } from './parts/theme-context'

/** Makes the theme known below it and loads the typeface, which ships with the app. */
export function ThemeProvider(props: { theme: typeof theme; children: ReactNode }) {
  const [loaded, failure] = useFonts({
    Nunito_400Regular,
    Nunito_600SemiBold,
    Nunito_700Bold,
    Nunito_800ExtraBold,
  })
  // A phone never redraws a text whose typeface arrives late.
  if (!loaded && !failure) return null
  return <ThemeContext value={props.theme}>{props.children}</ThemeContext>
}
