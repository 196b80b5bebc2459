import NetInfo from '@react-native-community/netinfo'

/** Calls back each time the connection is lost. A state that isn't known yet doesn't count. */
export const onConnectionLost = (react: () => void) => {
  let wasLost = false
  return NetInfo.addEventListener(({ isConnected }) => {
    const isLost = isConnected === false
    if (isLost && !wasLost) react()
    wasLost = isLost
  })
}
