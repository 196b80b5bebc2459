import { Home } from '@/features/home/screens/home/home'

import { lateScreen, type ScreenComponent } from './late-screen'

const known = new Map<string, ScreenComponent>([['HomeScreen', Home]])

const late = (route: string) =>
  lateScreen(async () => {
    // The table alone is long, as it names every file of each screen.
    const { findScreen } = await import('./screens')
    return findScreen(route)
  })

export const screenOf = (route: string) => {
  const screen = known.get(route) ?? late(route)
  known.set(route, screen)
  return screen
}
