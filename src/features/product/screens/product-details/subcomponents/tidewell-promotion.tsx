import { useState } from 'react'

import type { ProductPrice } from '@/api/contract/product'
import { Alert, colours, ShowMoreButton, spacing, Text, View } from '@/components/design-system'
import { getPriceValue } from '@/features/product/components/product-prices/get-price-value'
import { locale } from '@/i18n/i18n'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

const amount = (base: number | null | undefined) => getPriceValue(locale, { base }) ?? ''

export function TidewellPromotionDescription({ tidewellBase, promotionBase }: ProductPrice) {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  const label = t('ProductDetails.tidewellPromotionDescription.showMoreButton')
  return (
    <View testID="tidewell-promotion-description-container">
      <ShowMoreButton
        variant="caption"
        expanded={isOpen}
        handleShowMorePress={() => setIsOpen(!isOpen)}
        translationStrings={{ showMore: label, showLess: label }}
      />
      {isOpen ? (
        <Text variant="caption" style={{ marginLeft: 18 + spacing.md, marginTop: spacing.xs }}>
          <Trans
            i18nKey="ProductDetails.tidewellPromotionDescription.description"
            values={{ tidewellBase: amount(tidewellBase), promotionBase: amount(promotionBase) }}
            components={{ Bold: <Text variant="caption" bold /> }}
          />
        </Text>
      ) : null}
    </View>
  )
}

export function TidewellPromotion({ base, tidewellBase }: ProductPrice) {
  const colour = colours.subscription.base.value
  return (
    <View testID="tidewell-promotion-alert">
      <Alert theme="subscription" iconName="TidewellOutline">
        <Text variant="caption" color={colour} style={{ flex: 1, marginLeft: spacing.lg }}>
          <Trans
            i18nKey="ProductDetails.tidewellPromotion.description"
            values={{ tidewellBase: amount(tidewellBase), base: amount(base) }}
            components={{ Bold: <Text variant="caption" bold color={colour} /> }}
          />
        </Text>
      </Alert>
    </View>
  )
}
