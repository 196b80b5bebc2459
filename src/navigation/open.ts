import {
  CommonActions,
  DrawerActions,
  LinkingContext,
  NavigationContainerRefContext,
  StackActions,
  useNavigation,
} from '@react-navigation/native'
import { use } from 'react'

import type { Destination, DestinationParams } from './routes'
import { openDrawerIn, openingOf, targetOf } from './way-to'

type ParamsOf<Name extends keyof DestinationParams> = undefined extends DestinationParams[Name]
  ? [params?: DestinationParams[Name]]
  : [params: DestinationParams[Name]]

export type Open = <Name extends keyof DestinationParams>(name: Name, ...params: ParamsOf<Name>) => void

/**
 * Opens any screen from any other: `open('ProductDetails', { baseProductId })`. Where to go is known only later at
 * times: `open.to(destination)`. Neither `open.instead('Basket')` nor `open.backTo('Basket')` leaves a way back to the
 * screen that opens it; the latter returns to a basket that lies beneath. `open.another('Category', …)` puts a further
 * page over one of the same screen, which would else show the new one itself.
 */
export const useOpen = () => {
  const navigation = useNavigation()
  const app = use(NavigationContainerRefContext)

  const isSibling = (name: string) => {
    const siblings: readonly string[] = navigation.getState()?.routeNames ?? []
    return siblings.includes(name)
  }

  const to = ({ name, params }: Destination) => {
    const go = () =>
      // Among its siblings, a screen's own navigator answers a press sooner than the way by the root does.
      navigation.dispatch(
        isSibling(name) ? CommonActions.navigate(name, params && { ...params }) : openingOf(name, params),
      )
    const drawer = openDrawerIn(app?.getRootState())
    if (!drawer) return go()
    // One after the other: a browser takes the drawer's closing for a step back in its history, and would lose a
    // step forward that comes with it.
    navigation.dispatch({ ...DrawerActions.closeDrawer(), target: drawer })
    setTimeout(go)
    return undefined
  }

  const open: Open = (name, ...[params]) => to({ name, params } as Destination)

  const by =
    (action: typeof StackActions.replace | typeof StackActions.popTo | typeof StackActions.push): Open =>
    (name, ...[params]) => {
      if (isSibling(name)) return navigation.dispatch(action(name, params && { ...params }))
      const { screen, params: inner } = targetOf(name, params)
      let holder = navigation
      for (let outer = holder.getParent(); outer; outer = holder.getParent()) {
        const names: readonly string[] = holder.getState()?.routeNames ?? []
        if (names.includes(screen)) break
        holder = outer
      }
      return holder.dispatch({ ...action(screen, inner), target: holder.getState()?.key })
    }
  return Object.assign(open, {
    to,
    instead: by(StackActions.replace),
    backTo: by(StackActions.popTo),
    another: by(StackActions.push),
  })
}

/** The address of a destination, for what should be a link. Only browsers have any. */
export const useAddress = () => {
  const { options } = use(LinkingContext)
  return ({ name, params }: Destination) =>
    options?.getPathFromState?.({ routes: [{ name, ...(params && { params }) }] })
}
