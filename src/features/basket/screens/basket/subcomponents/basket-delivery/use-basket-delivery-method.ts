import { useState } from 'react'

import type { DeliveryMethod, DeliveryPreferenceBody } from '@/api/contract/basket'
import { setClickAndCollectSelectedStore, type SelectedStore } from '@/features/checkout/checkout-slice'
import { SheetManager } from '@/platform/sheets'
import { useAppDispatch } from '@/store/hooks'

import type { BasketItem } from '../../../../basket-mappers'

type Settings = {
  products: BasketItem[]
  price: number
  selectedStore: SelectedStore | undefined
  onChange: (preference: DeliveryPreferenceBody) => void
}

const sheetId = 'click-and-collect-check-availability-sheet'

/** Saves how the basket is to be had. A collection needs a store first. */
export const useBasketDeliveryMethod = ({ products, price, selectedStore, onChange }: Settings) => {
  const dispatch = useAppDispatch()
  const [lastChoice, setLastChoice] = useState<DeliveryMethod>()

  const onSelectStore = (store?: SelectedStore) => {
    if (store) {
      onChange({ deliveryMethod: 'ClickAndCollect', clickAndCollectStoreId: store.locationId })
      dispatch(setClickAndCollectSelectedStore(store))
      setLastChoice('ClickAndCollect')
    }
    void SheetManager.hide(sheetId)
  }

  const chooseStore = () => {
    if (!price) return
    const payload = {
      products,
      price,
      storesSelectable: true,
      canShowStockIndicator: true,
      inStoreOnly: true,
      onSelectStore,
    }
    SheetManager.show(sheetId, { payload }).catch(() => undefined)
  }

  return (method: DeliveryPreferenceBody['deliveryMethod']) => {
    if (method === 'HomeDelivery') {
      setLastChoice(method)
      onChange({ deliveryMethod: method })
    } else if (lastChoice === 'HomeDelivery' && selectedStore) onSelectStore(selectedStore)
    else chooseStore()
  }
}
