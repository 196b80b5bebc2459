/*
 * Drives the account screen: which section is selected, which messages are shown and what a menu
 * choice does. The selection and the alert live in the store, so sections can change them as well,
 * while the plans message arrives in the route's params. Both kinds of message are cleared when
 * the screen loses focus.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import {
  menuList,
  selectComponentMenuItems,
  setAccountAlert,
  setSelectedComponent,
} from '@/features/customer/account-slice'
import { useAuth } from '@/features/customer/use-auth'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { setIsRegistering } from '@/features/registration/registration-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { analytics } from '@/telemetry/analytics'

import type { AccountRoute } from './sections'

export const useAccountSelector = ({ params }: AccountRoute) => {
  const { t } = useTranslation()
  const open = useOpen()
  const dispatch = useAppDispatch()
  const { setParams } = useNavigation()
  const { signOut } = useAuth()
  const { data: customer } = useGetCustomerQuery()
  const { accountAlert, selectedComponent } = useAppSelector((state) => state.account)
  // The first menu entry stands in when the selector finds none, so selectedItem needn't be tested
  // for null.
  const selectedItem = useAppSelector(selectComponentMenuItems) ?? menuList[0]
  const scrollViewRef = useRef<ScrollViewInstance>(null)

  // The message is about plans, so no other section shows it.
  const successMessage = selectedComponent === 'petcarePlans' ? params?.successNotificationMessage : undefined

  useFocusEffect(
    useCallback(() => {
      dispatch(setIsRegistering(false))
      // What is told is told once.
      return () => {
        dispatch(setAccountAlert(null))
        // Params outlast a blur, so without this the plans message would be there again on return.
        setParams({ successNotificationMessage: undefined })
      }
    }, [dispatch, setParams]),
  )

  // Brings a new message into view for a customer who has scrolled down. Once both are cleared,
  // the effect runs without scrolling.
  useEffect(() => {
    if (accountAlert || successMessage) scrollViewRef.current?.scrollTo({ y: 0, animated: true })
  }, [accountAlert, successMessage])

  // Switching sections doesn't change the route, so a view is logged here for the first selection
  // and for each later change.
  useEffect(() => {
    analytics.logScreenView({ screenName: selectedComponent })
  }, [selectedComponent])

  const handleSelectMenuItem = async ({ id }: (typeof menuList)[number]) => {
    // Signing out is a menu entry but has no section, so its id must not reach
    // setSelectedComponent.
    if (id === 'signOut') {
      await signOut()
      open('HomeScreen')
    } else dispatch(setSelectedComponent(id))
  }

  return {
    t,
    accountAlert,
    selectedComponent,
    selectedItem,
    successMessage,
    scrollViewRef,
    firstName: customer?.firstName ?? '',
    handleSelectMenuItem: (entry: (typeof menuList)[number]) => void handleSelectMenuItem(entry),
  }
}
