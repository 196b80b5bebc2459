import { Pressable } from 'react-native'

import { colours, Icon, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

/** Offers the way in to someone who may have a plan already. */
export function ExistingCustomer({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <View row bgColor={colours.subscription.light.value} borderRadius={8} padding="lg" gap="md">
      <Icon name="TidewellFill" width={24} height={24} color={colours.subscription.base.value} />
      <View flex>
        <Text variant="caption" bold>
          {t('ProductDetails.tidewellExistingCustomer.title')}
        </Text>
        <Pressable
          accessibilityRole="link"
          accessibilityHint={t('ProductDetails.tidewellExistingCustomer.a11y.signInHint')}
          onPress={onPress}
        >
          <Text variant="caption">
            <Trans
              i18nKey="ProductDetails.tidewellExistingCustomer.subtitle"
              components={{ Bold: <Text variant="caption" bold underline /> }}
            />
          </Text>
        </Pressable>
      </View>
    </View>
  )
}
