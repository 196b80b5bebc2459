import { TextButton } from '@/components/design-system'
import {
  hideNotifications,
  selectIsNotificationsCollapsed,
  showNotifications,
} from '@/features/home/home-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

export function MyNotificationsToggleButton({ messageCount }: { messageCount: number }) {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const isCollapsed = useAppSelector(selectIsNotificationsCollapsed)
  const isShown = messageCount > 0 && !isCollapsed
  return (
    <TextButton
      theme="black"
      fullWidth={false}
      disabled={messageCount === 0}
      label={t(`Home.myNotifications.${isShown ? 'hide' : 'show'}`)}
      labelStyles={{ fontWeight: '500' }}
      onPress={() => dispatch(isCollapsed ? showNotifications() : hideNotifications())}
      testID="notifications-button"
    />
  )
}
