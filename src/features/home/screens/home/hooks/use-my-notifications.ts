import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

import type { CustomerMessage } from '@/api/contract/communications'
import { useDeleteMessageMutation, useGetMessagesQuery } from '@/features/home/communications-api'
import { selectIsNotificationsCollapsed, setShowSuccessfulAccountCreation } from '@/features/home/home-slice'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const mostMessages = 10

export const inOrder = (messages: CustomerMessage[] = []) =>
  [...messages].sort((one, other) => one.sortOrderIndex - other.sortOrderIndex).slice(0, mostMessages)

export const useMyNotifications = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [deleteMessage] = useDeleteMessageMutation()
  const { data: reply, isLoading } = useGetMessagesQuery(undefined, { refetchOnMountOrArgChange: true })
  const data = inOrder(reply?.messages)
  const isCollapsed = useAppSelector(selectIsNotificationsCollapsed)
  const isWelcomeDue = useAppSelector(
    ({ home, registration }) => home.showSuccesfulAccountCreation && !registration.isRegistering,
  )

  const leaveHome = useEffectEvent(() => {
    // A sign-out takes the notifications away too, but Home stays.
    if (navigation.isFocused() || !isWelcomeDue || isLoading) return
    dispatch(setShowSuccessfulAccountCreation(false))
    const welcome = data.find(({ messageType }) => messageType === 'Welcome')
    if (welcome) void deleteMessage(welcome.customerMessageId)
  })
  // The notifications are drawn only while Home is in front.
  useEffect(() => () => leaveHome(), [])

  return { data, isLoading, showStatusBar: data.length === 0 || isCollapsed }
}
