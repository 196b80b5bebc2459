import { useToast } from '@/components/design-system'
import { Confirmation } from '@/components/dialog/use-confirm'
import { useRemoveDiscountCodeMutation } from '@/features/basket/basket-api'
import { useTranslation } from '@/i18n/use-translation'

type DeleteDiscountCodeModalProps = {
  discountCode: string
  isVoucherDiscount: boolean
}

/** Asks before a saving is given up. */
export function DeleteDiscountCodeModal({ discountCode, isVoucherDiscount }: DeleteDiscountCodeModalProps) {
  const { t } = useTranslation()
  const toast = useToast()
  const [removeDiscountCode] = useRemoveDiscountCodeMutation()

  const remove = async () => {
    const { error } = await removeDiscountCode({ discountCode })
    if (error) toast.show({ message: t('Basket.Alert.removeDiscountCodeFailure'), variant: 'error' })
  }

  return (
    <Confirmation
      id="delete-discount-code"
      title={t('Basket.deleteDiscountModal.title')}
      body={t(`Basket.deleteDiscountModal.${isVoucherDiscount ? 'voucherMessage' : 'message'}`)}
      cancelLabel={t('Basket.deleteDiscountModal.cancelText')}
      confirmLabel={t('Basket.deleteDiscountModal.confirmText')}
      onConfirm={remove}
    />
  )
}
