let isPressing = false
const waiting = new Set<() => void>()

/** Runs at once or, while something is being pressed, when that is over. Returns what takes it back. */
export function afterPress(act: () => void) {
  if (isPressing) waiting.add(act)
  else act()
  return () => void waiting.delete(act)
}

/** Follows the presses of mouse and finger. Returns what ends it. */
export function watchPresses() {
  let release: ReturnType<typeof setTimeout> | undefined
  const begin = () => {
    clearTimeout(release)
    isPressing = true
  }
  const end = () => {
    clearTimeout(release)
    // The click comes right after the button is let go.
    release = setTimeout(() => {
      isPressing = false
      for (const act of waiting) act()
      waiting.clear()
    })
  }

  // A finger sends these too, once it has left the screen: only then does the focus move.
  window.addEventListener('mousedown', begin, { capture: true })
  // Nobody hears of the end of a press that has become a drag, or has opened a menu.
  const ends = ['mouseup', 'dragstart', 'contextmenu']
  for (const type of ends) window.addEventListener(type, end, { capture: true })
  return () => {
    window.removeEventListener('mousedown', begin, { capture: true })
    for (const type of ends) window.removeEventListener(type, end, { capture: true })
  }
}
