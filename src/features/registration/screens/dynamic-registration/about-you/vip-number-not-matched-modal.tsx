import { Confirmation } from '@/components/dialog/use-confirm'
import { useTranslation } from '@/i18n/use-translation'

type VipNumberNotMatchedModalProps = { onCancelPress: () => void; onConfirmPress: () => void }

export function VipNumberNotMatchedModal({ onCancelPress, onConfirmPress }: VipNumberNotMatchedModalProps) {
  const { under } = useTranslation()
  const say = under('CreateAccount.vipNumberModal')
  return (
    <Confirmation
      id="vip-number-not-matched"
      testID="vip-number-not-matched-modal"
      title={say('title')}
      body={say('message')}
      cancelLabel={say('cancelText')}
      confirmLabel={say('confirmText')}
      onCancel={onCancelPress}
      onConfirm={onConfirmPress}
    />
  )
}
