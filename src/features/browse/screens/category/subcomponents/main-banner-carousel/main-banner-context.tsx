import { createContext, useState, type ReactNode } from 'react'

type Position = { currentIndex: number; setCurrentIndex?: (index: number) => void }

/** Which banner is on screen. The carousel and its dots share it, so that the page around them isn't redrawn. */
export const MainBannerContext = createContext<Position>({ currentIndex: 0 })

export function MainBannerContextProvider({ children }: { children: ReactNode }) {
  const [currentIndex, setCurrentIndex] = useState(0)
  return <MainBannerContext value={{ currentIndex, setCurrentIndex }}>{children}</MainBannerContext>
}
