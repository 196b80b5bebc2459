import { useState } from 'react'

import type { BrandPageBlock } from '@/api/contract/content'
import { colours } from '@/components/design-system'
import { useCategoryAndBrandNavigation } from '@/features/browse/use-category-and-brand-navigation'
import { useShopAddress } from '@/features/browse/use-shop-address'
import { useTranslation } from '@/i18n/use-translation'

export type PromotionalCategories = NonNullable<
  NonNullable<BrandPageBlock['extendedShopByBlock']>['categories']
>

export const usePromotionalSection = (categories: PromotionalCategories) => {
  const { t } = useTranslation()
  const { handleDestinationWithOptions } = useCategoryAndBrandNavigation()
  const addressOf = useShopAddress()
  const [selectedTile, setSelectedTile] = useState(0)
  return {
    t,
    selectedTile,
    onTilePress: setSelectedTile,
    petCarouselItems: (categories[selectedTile]?.items ?? []).map(({ text, image, path }) => ({
      label: text,
      labelColor: colours.neutral.black.value,
      imageUri: image?.url ?? '',
      avatarItemHref: addressOf(path),
      avatarItemOnPress: () => handleDestinationWithOptions(path),
    })),
  }
}
