import { AppState } from 'react-native'

import { onConnectionBack } from '@/platform/connection'

const patience = 20_000

/** Resolves when it is worth asking a silent service again: the connection or the app is back, or time has passed. */
export const nextChance = () =>
  new Promise<void>((resolve) => {
    const finish = () => {
      clearTimeout(timer)
      stopFollowing()
      subscription.remove()
      resolve()
    }
    const timer = setTimeout(finish, patience)
    const stopFollowing = onConnectionBack(finish)
    const subscription = AppState.addEventListener('change', (status) => {
      if (status === 'active') finish()
    })
  })
