import type { RefObject } from 'react'
import type { ViewInstance } from 'react-native'

import { AnimatedView, animationStyles, spacing, Text, View } from '@/components/design-system'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { BasketSection } from '@/features/basket/components/basket-section/basket-section'
import { useTranslation } from '@/i18n/use-translation'

import { getStock } from '../hooks/supply'
import type { useBasket } from '../hooks/use-basket'
import { useIsUpdating } from '../hooks/use-is-updating'
import { BasketItemContainer } from './basket-item-container'

type BasketLinesProps = Pick<
  ReturnType<typeof useBasket>,
  'basketItemPartitions' | 'containsSubscription' | 'changePurchaseType' | 'changeSubscriptionFrequency'
> & { faultRef: RefObject<ViewInstance | null> }

const isFaulty = (line: BasketItem) => getStock(line).level !== 'Available'

/** The lines, in a box for each way of buying once there is more than one way. */
export function BasketLines({
  basketItemPartitions,
  containsSubscription,
  changePurchaseType,
  changeSubscriptionFrequency,
  faultRef,
}: BasketLinesProps) {
  const { t } = useTranslation()
  const isUpdating = useIsUpdating()
  const firstFault = basketItemPartitions.flatMap(({ items }) => items).find(isFaulty)

  const list = (items: BasketItem[]) => (
    <AnimatedView {...animationStyles.fadeIn} style={{ gap: spacing.md }}>
      {items.map((item, index) => (
        <View key={item.basketItemId} ref={item === firstFault ? faultRef : undefined}>
          <BasketItemContainer
            item={item}
            testID={`basket-basket-tile-${index}`}
            onChangePurchaseType={changePurchaseType}
            onChangeFrequency={containsSubscription ? changeSubscriptionFrequency : undefined}
            isUpdating={isUpdating}
          />
        </View>
      ))}
    </AnimatedView>
  )

  return basketItemPartitions.map(({ itemType, items }) =>
    containsSubscription ? (
      <BasketSection key={itemType} itemType={itemType} count={items.length}>
        {itemType === 'HealthPlan' ? <Text variant="caption">{t('Basket.healthPlanDisclaimer')}</Text> : null}
        {list(items)}
      </BasketSection>
    ) : (
      <View key={itemType} paddingHorizontal="lg" column="form">
        {list(items)}
      </View>
    ),
  )
}
