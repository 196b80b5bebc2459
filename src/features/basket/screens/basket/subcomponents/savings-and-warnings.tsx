import { AlertWithButton, PaymentProviders, View } from '@/components/design-system'
import type { Basket } from '@/features/basket/basket-mappers'
import { DiscountSection } from '@/features/basket/components/discount-section/discount-section'
import { useTranslation } from '@/i18n/use-translation'

import type { useBasket } from '../hooks/use-basket'
import { MyTovenwickClubVouchers } from './club-vouchers/my-tovenwick-club-vouchers'
import { UnqualifiedVouchers } from './club-vouchers/unqualified-vouchers'
import { DiscountCodeForm } from './discount-codes/discount-code-form'

type SavingsAndWarningsProps = Pick<ReturnType<typeof useBasket>, 'warnings' | 'scrollToBasket'> & {
  basket: Basket
}

/** What lies between the lines and the total. */
export function SavingsAndWarnings({ basket, warnings, scrollToBasket }: SavingsAndWarningsProps) {
  const { t } = useTranslation()
  const isLimited = warnings.includes('Limited')
  return (
    <View padding="lg" paddingBottom="xxl" gap="lg">
      <DiscountCodeForm />
      <MyTovenwickClubVouchers />
      <UnqualifiedVouchers discounts={basket.discounts} />
      <DiscountSection items={basket.items} discounts={basket.discounts} />
      {warnings.length ? (
        <AlertWithButton
          theme="error"
          iconName="WarningFill"
          label={t(isLimited ? 'Basket.Warnings.limited' : 'Basket.Warnings.outOfStock')}
          buttonLabel={t('Basket.Stock.errorButtonLabel')}
          onPress={scrollToBasket}
          testID={isLimited ? 'basket-limited-alert' : 'basket-out-of-stock-alert'}
        />
      ) : null}
      <View center>
        <PaymentProviders width={175} iconNames={['Visa', 'MasterCard', 'AmericanExpress', 'PayPal']} />
      </View>
    </View>
  )
}
