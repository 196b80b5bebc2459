import type { ParamListBase } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack'
import type { ComponentType } from 'react'

import { formSheetLayout, formSheetOptions } from '../form-sheet'
import { globalStackOptions } from '../options'
import { ownerOnly } from '../owner-only'
import { useInitialScreen } from '../preloaded-screens'
import { returnToExisting } from '../router-rules'
import type { Destination } from '../routes'
import { screenFrame } from '../screen-frame'
import { screenOf } from '../screen-of'

type HeaderComponent = ComponentType<NativeStackHeaderProps>

type ScreenEntry<Params = object> = {
  /** Takes the place of the stack's own header. */
  header?: HeaderComponent
  /** A navigator; a screen is found by its route. */
  component?: ComponentType
  /** Defaults: a caller's parameters are laid over them. */
  initialParams?: Partial<Params>
  /** The parameter that tells two screens of this route apart. Each value gets a screen of its own. */
  idParam?: (Params extends unknown ? keyof Params : never) & string
  isSheet?: boolean
  /** Its content is dragged about: on an iPhone only a swipe from the edge leads back, not one from anywhere. */
  isDragged?: boolean
  /** Whoever isn't signed in is asked to. */
  needsSignIn?: boolean
  /** What a signed-in customer has open here closes with their session. The way on once they are signed in again. */
  afterSession?: Destination
}

type Entries<Params extends ParamListBase> = {
  [Name in keyof Params]: ScreenEntry<NonNullable<Params[Name]>>
}

type StackDefinition<Params extends ParamListBase> = {
  /** The route that holds this stack. */
  route: string
  first: keyof Params & string
  options?: NativeStackNavigationOptions
  screens: Entries<Params>
}

export type StackProps<Name> = {
  /** The route to start on. */
  screenName?: Name
}

export const headerOption = (Header: HeaderComponent): NativeStackNavigationOptions => ({
  headerShown: true,
  header: (props) => <Header {...props} />,
})

const optionsOf = ({ header, isSheet, isDragged }: ScreenEntry): NativeStackNavigationOptions => ({
  ...(header && headerOption(header)),
  ...(isSheet && formSheetOptions),
  ...(isDragged && { fullScreenGestureEnabled: false }),
})

const layoutOf = ({ isSheet, needsSignIn, afterSession }: ScreenEntry) => {
  if (isSheet) return formSheetLayout
  return needsSignIn || afterSession ? ownerOnly(afterSession) : undefined
}

/** A stack navigator, drawn from the table of its screens. */
export const createStack = <Params extends ParamListBase>({
  route,
  first,
  options = globalStackOptions,
  screens,
}: StackDefinition<Params>) => {
  const { Navigator, Screen } = createNativeStackNavigator()
  const entries = Object.entries(screens as Record<string, ScreenEntry>)

  return function Stack({ screenName }: StackProps<keyof Params & string>) {
    return (
      <Navigator
        initialRouteName={useInitialScreen(route, screenName, first)}
        screenOptions={options}
        screenLayout={screenFrame}
        UNSTABLE_router={returnToExisting}
      >
        {entries.map(([name, entry]) => (
          <Screen
            key={name}
            name={name}
            component={entry.component ?? screenOf(name)}
            options={optionsOf(entry)}
            layout={layoutOf(entry)}
            initialParams={entry.initialParams}
            getId={({ params }) => (params as Record<string, string> | undefined)?.[entry.idParam ?? '']}
          />
        ))}
      </Navigator>
    )
  }
}
