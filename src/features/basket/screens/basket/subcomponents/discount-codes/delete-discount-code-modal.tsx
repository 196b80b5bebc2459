import { useToast, type useModal } from '@/components/design-system'
import { Dialog } from '@/components/dialog/dialog'
import { useRemoveDiscountCodeMutation } from '@/features/basket/basket-api'
import { useTranslation } from '@/i18n/use-translation'

type DeleteDiscountCodeModalProps = {
  modal: ReturnType<typeof useModal>
  discountCode: string
  isVoucherDiscount: boolean
}

/** Asks before a saving is given up. */
export function DeleteDiscountCodeModal({
  modal,
  discountCode,
  isVoucherDiscount,
}: DeleteDiscountCodeModalProps) {
  const { t } = useTranslation()
  const toast = useToast()
  const [removeDiscountCode, { isLoading }] = useRemoveDiscountCodeMutation()

  const remove = async () => {
    const { error } = await removeDiscountCode({ discountCode })
    if (error) toast.show({ message: t('Basket.Alert.removeDiscountCodeFailure'), variant: 'error' })
    modal.close()
  }

  return (
    <Dialog
      id="delete-discount-code"
      title={t('Basket.deleteDiscountModal.title')}
      body={t(`Basket.deleteDiscountModal.${isVoucherDiscount ? 'voucherMessage' : 'message'}`)}
      cancelLabel={t('Basket.deleteDiscountModal.cancelText')}
      onCancel={() => modal.close()}
      confirmLabel={t('Basket.deleteDiscountModal.confirmText')}
      onConfirm={() => void remove()}
      isLoading={isLoading}
    />
  )
}
