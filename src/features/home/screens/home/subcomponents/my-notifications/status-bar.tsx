import { StyleSheet } from 'react-native'

import { AnimatedView, colours, Icon, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { MyNotificationsToggleButton } from './toggle-button'

type StatusBarProps = { messageCount: number }

/** Stands for the notifications when there are none or the customer has hidden them. */
export function MyNotificationStatusBar({ messageCount }: StatusBarProps) {
  const { t } = useTranslation()
  const isEmpty = messageCount === 0
  return (
    <View style={styles.bar} testID="my-notifications-status-bar-container">
      <AnimatedView
        from={{ opacity: 0 }}
        transition={{ type: 'timing', duration: 400 }}
        style={styles.background}
      />
      <View>
        <Icon name="SupportOutline" height={20} width={20} />
        {isEmpty ? null : (
          <View
            style={styles.badge}
            accessible
            accessibilityLabel={t('Home.myNotifications.A11y.notificationCountValue')}
            accessibilityHint={t('Home.myNotifications.A11y.hiddenCountHint', {
              notificationCount: messageCount,
            })}
          >
            <Text bold color={colours.neutral.white.value} maxFontSizeMultiplier={1} style={styles.count}>
              {messageCount}
            </Text>
          </View>
        )}
      </View>
      <Text variant="caption" style={styles.words}>
        {t(`Home.myNotifications.${isEmpty ? 'noNotifications' : 'notificationsHidden'}`)}
      </Text>
      {isEmpty ? null : <MyNotificationsToggleButton messageCount={messageCount} />}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.xl, paddingHorizontal: 16 },
  background: { position: 'absolute', inset: 0, backgroundColor: colours.warning.light.value },
  badge: {
    position: 'absolute',
    top: -10,
    right: -12,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colours.promotion.base.value,
  },
  count: { fontSize: 14, lineHeight: 18 },
  words: { flex: 1 },
})
