import { useIsFocused } from '@react-navigation/native'

import { CloseButton } from '@/components/design-system'
import { decrementCheckoutProcessStep } from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { Header } from './header'
import { HeaderButton } from './header-button'
import { useDestinations } from './use-destinations'
import { useLeaveGuard } from './use-leave-guard'

const lastStep = 3

/** Leads one step back through the checkout, and before its first step to the basket. */
export function CheckoutProcessHeader() {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const step = useAppSelector((state) => state.checkout.checkoutProcessStep)
  const { openBasket } = useDestinations()

  const goBack = () => {
    if (step === 1) openBasket()
    else if (step !== lastStep) dispatch(decrementCheckoutProcessStep())
  }
  // The confirmation is left through its own buttons. What lies over the checkout goes back by itself.
  useLeaveGuard(useIsFocused(), (leave, { back }) => (back ? goBack() : leave()))

  if (step === lastStep) return <Header />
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
