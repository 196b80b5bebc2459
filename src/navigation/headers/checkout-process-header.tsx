import { useIsFocused } from '@react-navigation/native'

import { CloseButton } from '@/components/design-system'
import { decrementCheckoutProcessStep } from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { Header } from './header'
import { HeaderButton } from './header-button'
import { useLeaveGuard } from './use-leave-guard'

const lastStep = 3

/** Leads one step back through the checkout, and before its first step to the basket. */
export function CheckoutProcessHeader() {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const step = useAppSelector((state) => state.checkout.checkoutProcessStep)
  const isPaying = useAppSelector((state) => state.payment.isPaying)
  const isSettling = useAppSelector((state) => state.payment.isSettling)
  const open = useOpen()
  const openBasket = () => open.backTo('Basket')

  const goBack = () => {
    if (isPaying) return
    if (step === 1 || isSettling) openBasket()
    else if (step !== lastStep) dispatch(decrementCheckoutProcessStep())
  }
  // The confirmation is left through its own buttons. What lies over the checkout goes back by itself.
  useLeaveGuard(useIsFocused(), (leave, { back }) => (back ? goBack() : leave()))

  // Whoever pays waits for how it ends.
  if (step === lastStep || isPaying) return <Header />
  return (
    <Header
      leftIconComponent={
        <HeaderButton
          icon="ChevronLeftOutline"
          label={t('Accessibility.returnToPreviousStep')}
          onPress={goBack}
        />
      }
      rightIconComponent={
        <CloseButton accessibilityLabel={t('Accessibility.exitCheckout')} onPress={openBasket} />
      }
    />
  )
}
