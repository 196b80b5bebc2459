import type { ViewProps } from 'react-native'

/** "success", "cancelled", or anything else for a failure. */
export type AddPassResult = { status: string }

export type AddPassButtonProps = ViewProps & {
  /** Which of the wallet's own looks each platform draws. */
  variant: { ios: string; android: string }
  onPress: () => void
}
