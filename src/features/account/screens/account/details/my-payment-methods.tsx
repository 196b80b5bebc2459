import { SavedPaymentCard, Skeleton, type SkeletonBox } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'

import { SavedList } from './saved-list'
import { useMyPaymentMethods } from './use-my-payment-methods'

const myPaymentMethodsSkeletonLayout: SkeletonBox[] = [
  { width: '100%', height: 160 },
  { width: '100%', height: 60, marginTop: 20 },
]

export function MyPaymentMethods() {
  const { t, paymentCards, isLoading, selectedId, ...cards } = useMyPaymentMethods()
  const instead = () => {
    if (isLoading) return <Skeleton isLoading layout={myPaymentMethodsSkeletonLayout} />
    return cards.hasFailed ? <LoadingFailed onRetry={cards.reload} /> : undefined
  }
  return (
    <SavedList
      title={t('Account.MyDetails.myPaymentMethods')}
      items={paymentCards}
      renderItem={(card) => (
        <SavedPaymentCard
          cardDetails={card}
          presentation="pressable"
          hideCvvField
          showRemove
          hideRightIcon={card.isPrimary}
          selected={card.cardId === selectedId}
          onSelect={() => cards.select(card.cardId)}
          onSaveAsPrimaryToggle={() => cards.makeDefault(card.cardId)}
          onRightIconPress={() => cards.askAndRemove(card.cardId)}
          testID={`payment-card-${card.cardId}`}
        />
      )}
      instead={instead()}
      emptyText={t('Account.MyDetails.youHaveNoSavedPayments')}
      addLabel={t('Account.MyDetails.addAPayment')}
      onAddPress={cards.navigateToAddPaymentScreen}
      testID="my-payment-methods-wrapper"
      addTestID="my-payments-add-payments-button"
    />
  )
}
