import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'

import { lastOrder } from '@/features/basket/last-order'
import { useOpen, type Open } from '@/navigation/open'
import type { ScreenName } from '@/navigation/routes'
import { wayTo } from '@/navigation/way-to'
import { completeOrder } from '@/store/complete-order'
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
  const open = useOpen()
  const source = useRoute().key

  const finish = () => {
    lastOrder.forget()
    dispatch(completeOrder())
  }

  /** Leaves nothing open but one screen. */
  const finishAndReset = (name: ScreenName) => {
    finish()
    let root = navigation
    for (let outer = root.getParent(); outer; outer = root.getParent()) root = outer
    const state = { index: 0, ...nest(['RootStack', ...wayTo(name)]) }
    root.dispatch({ ...CommonActions.reset(state), target: root.getState()?.key, source })
  }

  const finishAndReplace: Open = (name, ...params) => {
    finish()
    open.instead(name, ...params)
  }

  return { finishAndReset, finishAndReplace }
}
