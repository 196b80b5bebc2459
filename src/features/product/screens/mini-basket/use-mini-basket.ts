import { useBasketCount } from '@/features/basket/use-basket-count'
import { useGetBasketQuery } from '@/features/basket/use-get-basket-query'
import { useOpen } from '@/navigation/open'
import { SheetManager } from '@/platform/sheets'

export type MiniBasketSheetPayload = {
  /** The line just added. */
  basketItemId: string
  selectedQuantity: number
  isHealthPlan?: boolean
  /** Takes over where to go when the sheet has closed. */
  onClose?: () => void
}

export const miniBasketSheetId = 'mini-basket-sheet'

export const useMiniBasket = ({ basketItemId, isHealthPlan, onClose }: MiniBasketSheetPayload) => {
  const open = useOpen()
  const { data, isFetching } = useGetBasketQuery()
  const basketCount = useBasketCount()

  return {
    isFetching,
    basketCount,
    item: data?.items.find((line) => line.basketItemId === basketItemId),
    onContinueShoppingPress: async () => {
      await SheetManager.hide(miniBasketSheetId)
      if (isHealthPlan) open('HomeScreen')
    },
    onViewBasketPress: async () => {
      await SheetManager.hide(miniBasketSheetId)
      if (!onClose) open('Basket')
    },
  }
}
