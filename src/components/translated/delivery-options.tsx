/*
 * Joins the library's delivery options with the terms that `useDeliveryOptions` finds. The two
 * purchase flags go to that hook alone, and its lookup supplies the component for each delivery
 * method.
 */
import { DeliveryOptions as Base, type DeliveryOptionsProps as BaseProps } from 'pellory'

import { useDeliveryOptions } from './use-delivery-options'

type DeliveryOptionsProps = Omit<
  BaseProps,
  'basket' | 'collectionComponent' | 'homeDeliveryComponent' | 'translationStrings'
> & {
  isTidewell?: boolean | undefined
  isHealthPlan?: boolean | undefined
}

/** How a product can be had, with the retailer's free-delivery terms. */
export function DeliveryOptions({ isTidewell, isHealthPlan, ...options }: DeliveryOptionsProps) {
  const { getAvailableComponent, translationStrings } = useDeliveryOptions({ isTidewell, isHealthPlan })
  // The options are spread first, so the components and words set here win.
  return (
    <Base
      {...options}
      collectionComponent={getAvailableComponent('ClickAndCollect')}
      homeDeliveryComponent={getAvailableComponent('HomeDelivery')}
      translationStrings={translationStrings}
    />
  )
}
