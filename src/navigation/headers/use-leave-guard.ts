import { useNavigation, usePreventRemove } from '@react-navigation/native'

/** A step back: by the phone's button, a swipe, a header's chevron or the browser. */
const isBack = (
  { type, target, source }: { type: string; target?: string; source?: string },
  rootKey?: string,
) =>
  // A screen that resets the navigation itself is named as the source; the browser's history has none.
  type === 'GO_BACK' || type === 'POP' || (type === 'RESET' && target === rootKey && !source)

/**
 * Stops every way of leaving the screen while `isGuarded`, and hands over to `onLeave`. It may call `leave` to
 * go on as the customer meant to, now or later. `back` tells a step back from a deliberate way elsewhere.
 */
export const useLeaveGuard = (
  isGuarded: boolean,
  onLeave: (leave: () => void, way: { back: boolean }) => void,
) => {
  const navigation = useNavigation()
  usePreventRemove(isGuarded, ({ data: { action } }) => {
    let top = navigation as {
      getParent: () => typeof top | undefined
      getState: () => { key: string } | undefined
    }
    for (let parent = top.getParent(); parent; parent = top.getParent()) top = parent
    onLeave(() => navigation.dispatch(action), { back: isBack(action, top.getState()?.key) })
  })
}
