import { useState } from 'react'

import type { DeliveryMethod, DeliveryPreferenceBody } from '@/api/contract/basket'
import { useToast } from '@/components/design-system'
import { useSaveLatest } from '@/components/use-save-latest'
import { useUpdateDeliveryPreferenceMutation } from '@/features/basket/basket-api'
import type { BasketItem } from '@/features/basket/basket-mappers'
import { queueBasketChange } from '@/features/basket/basket-queue'
import type { SelectedStore } from '@/features/checkout/checkout-slice'
import { useTranslation } from '@/i18n/use-translation'
import { openSheet } from '@/navigation/ways-out'
import { SheetManager } from '@/platform/sheets'
import { setClickAndCollectSelectedStore, setDeliveryMethod } from '@/store/choose-delivery'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

const sheetId = 'click-and-collect-check-availability-sheet'

/** Saves how the basket is to be had. A collection needs a store first, which is shown once it's saved. */
export const useBasketDeliveryMethod = (products: BasketItem[], price: number) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const selectedStore = useAppSelector((state) => state.checkout.clickAndCollectSelectedStore)
  const [lastChoice, setLastChoice] = useState<DeliveryMethod>()
  const [updateDeliveryPreference] = useUpdateDeliveryPreferenceMutation()
  const preference = useSaveLatest(updateDeliveryPreference, queueBasketChange)

  const save = async (choice: DeliveryPreferenceBody, store?: SelectedStore) => {
    const answer = await preference.choose(choice)
    if (!answer) return
    if (answer.error) {
      toast.show({ message: t('Common.errors.generic'), variant: 'error' })
      return
    }
    dispatch(setDeliveryMethod(choice.deliveryMethod))
    if (store) dispatch(setClickAndCollectSelectedStore(store))
    setLastChoice(choice.deliveryMethod)
  }
  const collectFrom = (store: SelectedStore) =>
    save({ deliveryMethod: 'ClickAndCollect', clickAndCollectStoreId: store.locationId }, store)

  const chooseStore = () => {
    if (!price) return
    const payload = {
      products,
      price,
      storesSelectable: true,
      canShowStockIndicator: true,
      inStoreOnly: true,
      onSelectStore: (store: SelectedStore | undefined, isPressed: boolean) => {
        if (store) void collectFrom(store)
        if (isPressed) void SheetManager.hide(sheetId)
      },
    }
    openSheet(sheetId, { payload })
  }

  const choose = (method: DeliveryPreferenceBody['deliveryMethod']) => {
    if (method === 'HomeDelivery') void save({ deliveryMethod: method })
    else if (lastChoice === 'HomeDelivery' && selectedStore) void collectFrom(selectedStore)
    else chooseStore()
  }
  return { selectedStore, choose }
}
