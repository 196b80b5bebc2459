import { Platform, Pressable } from 'react-native'

import { AnimatedView, animationStyles, colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { AddPassButton } from '@/platform/wallet/add-pass-button'

import { useAddToWallet } from './use-add-to-wallet'

const size = Platform.OS === 'ios' ? { width: 130, height: 40 } : { width: 260, height: 80 }

/** Puts the club card into the phone's wallet, or tells that it is there. */
export function AddToWallet() {
  const { t } = useTranslation()
  const { showAddToWallet, inWallet, handleAddToWallet, openAppleWalletWithPass } = useAddToWallet()
  if (showAddToWallet === undefined) return null
  return (
    <View center testID="add-to-wallet-container">
      {showAddToWallet ? (
        <AnimatedView {...animationStyles.fadeIn}>
          <AddPassButton
            variant={{ ios: 'blackOutline', android: 'dark' }}
            testID="add-to-wallet-button"
            style={size}
            onPress={() => void handleAddToWallet()}
          />
        </AnimatedView>
      ) : null}
      {inWallet ? (
        <Pressable
          accessibilityRole="button"
          testID="pass-in-wallet-touchable"
          hitSlop={14}
          onPress={() => void openAppleWalletWithPass()}
        >
          <Text variant="legal" bold color={colours.neutral.white.value} testID="pass-in-wallet">
            {t('YourVipClubCardSheet.addToWallet.cardInAppleWallet')}
          </Text>
        </Pressable>
      ) : null}
    </View>
  )
}
