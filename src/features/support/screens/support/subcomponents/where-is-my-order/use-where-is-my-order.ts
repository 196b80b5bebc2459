import { useState } from 'react'

import type { CustomerOrder } from '@/api/contract/orders'
import type { WithLists } from '@/api/contract/with-lists'
import { useToast } from '@/components/design-system'
import { useAuth } from '@/features/customer/use-auth'
import { useLazyTrackingDetailsQuery } from '@/features/orders/orders-api'
import { useTranslation } from '@/i18n/use-translation'
import { config, isOn } from '@/platform/config'

import { useOrderFinderForm, type OrderFinderValues } from './use-order-finder-form'

export const useWhereIsMyOrder = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const { signIn } = useAuth()
  const [findOrder, { isFetching }] = useLazyTrackingDetailsQuery()
  const [trackingDetails, setTrackingDetails] = useState<WithLists<CustomerOrder>>()

  const { form, onSubmitOrderForm } = useOrderFinderForm({
    onSubmit: async ({ orderId, emailAddress }: OrderFinderValues) => {
      try {
        setTrackingDetails(await findOrder({ orderId, emailAddress }).unwrap())
      } catch {
        toast.show({ message: t('Support.WhereIsMyOrder.Errors.notFound'), variant: 'error' })
      }
    },
  })
  return {
    t,
    form,
    onSubmit: onSubmitOrderForm,
    shouldShowWismo: isOn(config.SHOW_WISMO),
    trackingDetails,
    isLoading: isFetching,
    signInOnPress: () => void signIn(),
  }
}
