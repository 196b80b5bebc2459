import { useFollowedState } from '../../../hooks/use-followed-state'
import type { PickerValue } from '../../picker-select/types'
import type { BasketItemProps } from '../types'

type Settings = Pick<BasketItemProps, 'onQuantityChange' | 'quantity' | 'stockLevel' | 'subscriptionType'>

/** Shows a new quantity while the basket is still being told of it. */
export function useBasketItem({ onQuantityChange, quantity = 0, stockLevel, subscriptionType }: Settings) {
  const [quantityToDisplay, setQuantityToDisplay] = useFollowedState(quantity)
  const outOfStock = stockLevel === 'OutOfStock'

  /** A picker that closes reports its value even when it is the old one, or none. */
  const handleQuantityChange = (value: PickerValue) => {
    if (typeof value !== 'number' || value === quantityToDisplay) return value
    setQuantityToDisplay(value)
    Promise.resolve(onQuantityChange?.(value)).catch(() => setQuantityToDisplay(quantity))
    return value
  }

  return {
    quantityToDisplay,
    stockStyle: { opacity: outOfStock ? 0.3 : 1 },
    handleQuantityChange,
    pickerDisabled: outOfStock || subscriptionType === 'HealthPlan',
  }
}
