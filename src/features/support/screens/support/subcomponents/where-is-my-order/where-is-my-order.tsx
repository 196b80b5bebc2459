import { View } from '@/components/design-system'

import { FoundOrder } from './found-order'
import { OrderSearch } from './order-search'
import { useWhereIsMyOrder } from './use-where-is-my-order'

/** Lets somebody who isn't signed in look up one order. */
export function WhereIsMyOrder() {
  const { form, onSubmit, shouldShowWismo, trackingDetails, isLoading, signInOnPress } = useWhereIsMyOrder()
  return (
    <View testID="support-wismo">
      {trackingDetails ? (
        <FoundOrder order={trackingDetails} onSignInPress={signInOnPress} />
      ) : (
        <OrderSearch
          form={form}
          onSubmit={onSubmit}
          shouldShowWismo={shouldShowWismo}
          isLoading={isLoading}
        />
      )}
    </View>
  )
}
