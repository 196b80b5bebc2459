import { createContext, use, useState, type ReactNode } from 'react'

type PresenceState = { isPresent: boolean; onExitComplete: () => void }

const PresenceContext = createContext<PresenceState>({ isPresent: true, onExitComplete: () => undefined })

export const usePresence = () => use(PresenceContext)

/**
 * Keeps the last child on screen until the `AnimatedView` in it has played its `exit`.
 * Give the child or nothing: `<Presence>{open && <AnimatedView {...animationStyles.fadeInFadeOut} />}</Presence>`
 */
export function Presence({ children }: { children: ReactNode }) {
  const isPresent = Boolean(children)
  const [kept, setKept] = useState(children)
  if (isPresent && kept !== children) setKept(children)
  const shown = isPresent ? children : kept
  if (!shown) return null
  return <PresenceContext value={{ isPresent, onExitComplete: () => setKept(null) }}>{shown}</PresenceContext>
}
