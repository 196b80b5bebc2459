import { type ComponentType, lazy, useState } from 'react'

type AnyScreen = ComponentType<object>

export type ScreenComponent = ComponentType & { loadAhead?: () => Promise<unknown> }

/**
 * A screen whose code loads when it is first opened. When the code is there before, the screen is drawn at once. The
 * navigators hand each screen its own route, which this can't know: a screen types its `route` and `navigation` itself.
 */
export const lateScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ScreenComponent => {
  let arrived: AnyScreen | undefined
  const fetchScreen = async () => (arrived = (await load()) as AnyScreen)
  const Arriving = lazy(async () => ({ default: await fetchScreen() }))

  function Late(props: object) {
    // A screen that was opened early stays the one it is.
    const [Screen] = useState<AnyScreen>(() => arrived ?? Arriving)
    return <Screen {...props} />
  }
  return Object.assign(Late, { loadAhead: async () => arrived ?? fetchScreen() })
}
