import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo'

// Whether there is a connection the phone tells; without this, iPhones also ask a server of somebody else's.
NetInfo.configure({ reachabilityShouldRun: () => false })

/** Follows the connection. A state that isn't known yet, as when an Android phone starts the app, doesn't count. */
const onChange = (react: (isLost: boolean) => void) => {
  let wasLost = false
  return NetInfo.addEventListener(({ type }) => {
    const isLost = type === NetInfoStateType.none
    if (isLost !== wasLost) react(isLost)
    wasLost = isLost
  })
}

/** Calls back each time the connection is lost. */
export const onConnectionLost = (react: () => void) =>
  onChange((isLost) => {
    if (isLost) react()
  })

/** Calls back each time the connection is there again. */
export const onConnectionBack = (react: () => void) =>
  onChange((isLost) => {
    if (!isLost) react()
  })
