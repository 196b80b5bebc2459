import { createContext, use, type ReactNode } from 'react'

type PreloadedScreens = {
  getPreloadedScreenForRootStack?: () => string | undefined
  getPreloadedScreenForStack?: (rootStackRoute: string) => string | undefined
}

/** Where the navigators start, when that isn't their usual first screen. */
export const PreloadedDrawerNavigatorContext = createContext<PreloadedScreens>({})

type ProviderProps = { children: ReactNode; config?: { initialStack: string; initialScreen: string } }

export function PreloadedDrawerNavigatorProvider({ children, config }: ProviderProps) {
  return (
    <PreloadedDrawerNavigatorContext
      value={{
        getPreloadedScreenForRootStack: () => config?.initialStack,
        getPreloadedScreenForStack: (route) =>
          route === config?.initialStack ? config.initialScreen : undefined,
      }}
    >
      {children}
    </PreloadedDrawerNavigatorContext>
  )
}

/** The first screen of the stack under that root-stack route, among those that it registers. */
export const useInitialScreen = <Name extends string>(
  stack: string,
  asked: Name | undefined,
  standard: NoInfer<Name>,
): Name => {
  const preloaded = use(PreloadedDrawerNavigatorContext)
  const name =
    stack === 'RootStack'
      ? preloaded.getPreloadedScreenForRootStack?.()
      : preloaded.getPreloadedScreenForStack?.(stack)
  return asked || (name as Name | undefined) || standard
}
