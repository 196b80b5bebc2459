import { useState } from 'react'
import { Pressable } from 'react-native'

import { Icon, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** Explains, when asked, why a plan's prices may change. */
export function PricesDisclaimer() {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View gap="md">
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}
      >
        <Icon name={isOpen ? 'ChevronUpOutline' : 'ChevronDownOutline'} width={12} />
        <Text variant="legal" underline>
          {t('Account.ManagePlanScreen.pricesDisclaimerTitle')}
        </Text>
      </Pressable>
      {isOpen ? <Text variant="caption">{t('Account.petcarePlans.pricesDisclaimerText')}</Text> : null}
    </View>
  )
}
