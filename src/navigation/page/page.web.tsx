/*
 * Marks a screen's content as the main landmark of the browser's page and moves the focus into it.
 * While a screen is in front, its effect has handed the element to `enterPage`; the function that
 * comes back runs once the screen is left, and its result waits in a ref for the next entry. The
 * skip link shares no state with this: it finds the landmark through its role in the document.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, type ViewInstance } from 'react-native'

import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { enterPage } from './enter-page'
import { pageNames } from './page-names'

/** The part of the browser's page that belongs to one screen. In front, it names the page and takes the focus. */
export function Page({ name, children }: { name: string; children: ReactNode }) {
  const isFocused = useIsFocused()
  const page = useRef<ViewInstance>(null)
  const lastPressed = useRef<HTMLElement>(undefined)

  useEffect(() => {
    const element: unknown = page.current
    // The ref is typed as a native view but holds a DOM element here, so the check also narrows
    // the type.
    if (!isFocused || !(element instanceof HTMLElement)) return undefined
    const leave = enterPage(element, { pressed: lastPressed.current, name: pageNames[name] })
    // On the first entry `pressed` is undefined; after that it is what `leave` returned the last
    // time.
    return () => {
      lastPressed.current = leave()
    }
  }, [isFocused, name])

  return (
    <View ref={page} role="main" flex>
      {children}
    </View>
  )
}

/** The first thing that the keyboard reaches: it leads past header and menus. */
export function SkipLink() {
  const { t } = useTranslation()
  const [isFocused, setIsFocused] = useState(false)
  const skip = () => {
    const pages = [...document.querySelectorAll<HTMLElement>('[role=main]')]
    // Screens that stay mounted behind the front one have a main element too, so the first match
    // in the document may be a hidden one.
    const page = pages.find((element) => element.checkVisibility())
    if (!page) return
    // A plain element can't take the focus from a script without a tabindex, and -1 adds no stop
    // for the Tab key.
    page.tabIndex = -1
    page.focus({ preventScroll: true })
  }
  // Moved out of view, not unmounted: the link has to stay focusable, as the focus is what brings
  // it back.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={skip}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[styles.link, !isFocused && styles.hidden]}
    >
      <Text bold>{t('Accessibility.skipToContent')}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {
    position: 'absolute',
    zIndex: 1,
    top: 8,
    left: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colours.neutral.white.value,
  },
  hidden: { transform: [{ translateY: -100 }] },
})
