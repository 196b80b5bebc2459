import { isHeldBack } from '@/api/request-guard'
import { useToast } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { getCheckoutId } from '@/features/checkout/checkout-slice'
import { noteDeliveredGoods } from '@/features/checkout/delivered-goods'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

/** What ends the step once the checkout has taken it. "faulty": what is wrong is told already. */
export type SendingResult = (() => void) | 'refused' | 'faulty'

export const explainRefusal = (error: unknown): SendingResult => (isHeldBack(error) ? 'faulty' : 'refused')

/**
 * Sends the finished step once the checkout holds the method that the screen shows, and then ends it, unless another
 * checkout has begun in the meantime.
 */
export const useSendDelivery = (whenMethodSaved: () => Promise<boolean>) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const [sendDelivery, isSending] = useOneAtATime(async (send: () => Promise<SendingResult>) => {
    const checkoutId = dispatch(getCheckoutId())
    // A method that couldn't be saved has been told of, and is chosen again.
    const result = (await whenMethodSaved()) ? await send() : 'faulty'
    if (result === 'refused')
      toast.show({ message: t('Delivery.apiError'), variant: 'error', dismissable: false })
    if (typeof result !== 'function' || dispatch(getCheckoutId()) !== checkoutId) return
    result()
    dispatch(noteDeliveredGoods())
  })
  return { sendDelivery, isSending }
}

export type DeliverySending = ReturnType<typeof useSendDelivery>
