import { Pressable, StyleSheet } from 'react-native'

import { colours, Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type TierHeaderProps = { title: string; showBackButton: boolean; onBack: () => void }

export function TierHeader({ title, showBackButton, onBack }: TierHeaderProps) {
  const { t } = useTranslation()
  return (
    <View center style={styles.header}>
      {showBackButton ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Accessibility.navigateBack')}
          onPress={onBack}
          testID="explore-nav-back-icon"
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <Icon name="ChevronLeftOutline" width={20} color={colours.neutral.charcoal.value} />
        </Pressable>
      ) : null}
      <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { minHeight: 44, marginTop: 12, marginBottom: 16, paddingHorizontal: 48 },
  back: {
    position: 'absolute',
    left: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  pressed: { opacity: 0.5 },
})
