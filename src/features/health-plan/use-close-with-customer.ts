import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

import { useAppSelector } from '@/store/hooks'

/** Takes away a screen about a customer's pets when the customer goes, be it in another tab. */
export const useCloseWithCustomer = () => {
  const navigation = useNavigation()
  const { key } = useRoute()
  const customerId = useAppSelector(({ customer }) => (customer.isMember ? customer.customerId : null))
  const former = useRef(customerId)
  useEffect(() => {
    const hasGone = former.current !== null && former.current !== customerId
    former.current = customerId
    // The screen may lie below others, which stay.
    if (hasGone)
      navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key })
  }, [customerId, key, navigation])
}
