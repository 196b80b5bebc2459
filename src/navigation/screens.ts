import { type ComponentType, lazy } from 'react'
import { ComingSoon } from '@/components/coming-soon/coming-soon'

/**
 * A screen whose code loads when it is first opened. The navigators hand each screen its own route, which this
 * table can't know: a screen types its `route` and `navigation` itself.
 */
const screen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() })) as unknown as ComponentType

/** The screens by route. A route without a line here is announced as coming soon. */
const screens: Record<string, ComponentType | undefined> = {
  HomeScreen: screen(async () => (await import('@/features/home/screens/home/home')).HomeScreen),
  LoginScreen: screen(async () => (await import('@/features/auth/screens/login/login')).Login),
  VerificationScreen: screen(
    async () => (await import('@/features/auth/screens/verification/verification')).Verification,
  ),
}

export const screenOf = (route: string) => screens[route] ?? ComingSoon
