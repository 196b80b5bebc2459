import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { View } from '../view/view'
import { CheckLink } from './check-link'
import { Detail } from './detail'
import { Title } from './title'
import type { DeliveryMethodName, DeliveryMethodState, DeliveryOptionsWords } from './types'

export type DeliveryOptionsProps = {
  /** A method is available unless told otherwise. */
  availableForClickAndCollect?: boolean | undefined
  availableForHomeDelivery?: boolean | undefined
  collectionError?: boolean | undefined
  homeDeliveryError?: boolean | undefined
  /** What shows under an available method. */
  collectionComponent?: ReactNode
  homeDeliveryComponent?: ReactNode
  onCheckStockPress?: ((method: DeliveryMethodName) => void) | undefined
  /** The look of the basket's banner. */
  basket?: boolean | undefined
  containerStyle?: StyleProp<ViewStyle>
  translationStrings: DeliveryOptionsWords
}

/** Whether a product, or a whole basket, can be collected and delivered. */
export function DeliveryOptions({
  availableForClickAndCollect = true,
  availableForHomeDelivery = true,
  collectionError = false,
  homeDeliveryError = false,
  collectionComponent,
  homeDeliveryComponent,
  onCheckStockPress,
  basket = false,
  containerStyle,
  translationStrings,
}: DeliveryOptionsProps) {
  const shared = { basket, translationStrings }
  const methods: DeliveryMethodState[] = [
    {
      ...shared,
      method: 'clickAndCollect',
      available: availableForClickAndCollect,
      error: collectionError,
      detail: collectionComponent,
    },
    {
      ...shared,
      method: 'delivery',
      available: availableForHomeDelivery,
      error: homeDeliveryError,
      detail: homeDeliveryComponent,
    },
  ]
  return (
    <View testID="delivery-options" style={containerStyle}>
      {methods.map((state) => (
        <View
          key={state.method}
          row
          marginBottom="mega"
          borderColor={colours.neutral.smoke.value}
          borderBottomWidth={basket && state.method === 'clickAndCollect' ? 0.5 : 0}
          testID={`delivery-method-${state.method}`}
        >
          <View marginHorizontal="xxl">
            <Icon name={state.method === 'delivery' ? 'DeliveryOutline' : 'ClickCollectOutline'} />
          </View>
          <View flex>
            <Title {...state} />
            <Detail {...state} />
            <CheckLink {...state} onCheckStockPress={onCheckStockPress} />
          </View>
        </View>
      ))}
    </View>
  )
}
