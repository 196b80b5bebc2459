import { requireNativeView, requireOptionalNativeModule } from 'expo'
import { Platform, type ViewProps } from 'react-native'

import type { AddPassButtonProps } from './types'

type NativeProps = ViewProps & { variant: string; onAddPress: () => void }
const NativeButton = requireOptionalNativeModule('WalletManager')
  ? requireNativeView<NativeProps>('WalletManager')
  : undefined

const size = Platform.OS === 'ios' ? { width: 260, height: 60 } : { width: 288, height: 44 }

/** The wallet's own button, which its makers ask for. It comes with the native module `WalletManager`. */
export function AddPassButton({ variant, onPress, style = size, ...props }: AddPassButtonProps) {
  if (!NativeButton) return null
  return (
    <NativeButton
      {...props}
      variant={Platform.OS === 'ios' ? variant.ios : variant.android}
      onAddPress={onPress}
      style={style}
    />
  )
}
