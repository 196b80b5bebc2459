import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native'

import { completeOrder } from '@/features/checkout/checkout-slice'
import { useAppDispatch } from '@/store/hooks'

type Route = { name: string; params?: object; state?: { routes: Route[] } }

const nest = (names: string[]): { routes: Route[] } => {
  const [name = '', ...inner] = names
  return { routes: [{ name, ...(inner.length && { state: nest(inner) }) }] }
}

/** The ways out of a finished order. Each forgets the checkout and the basket before it leaves. */
export const useFinishOrder = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const source = useRoute().key

  /** Leaves nothing open but one screen, named from the root stack down. */
  const finishAndReset = (...names: string[]) => {
    dispatch(completeOrder())
    let root = navigation
    for (let outer = root.getParent(); outer; outer = root.getParent()) root = outer
    const state = { index: 0, ...nest(['RootStack', ...names]) }
    root.dispatch({ ...CommonActions.reset(state), target: root.getState()?.key, source })
  }

  const finishAndReplace = (stack: string, params: object) => {
    dispatch(completeOrder())
    const checkout = navigation.getParent() ?? navigation
    checkout.dispatch({ ...StackActions.replace(stack, params), target: checkout.getState()?.key })
  }

  return { finishAndReset, finishAndReplace }
}
