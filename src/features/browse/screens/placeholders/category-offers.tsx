import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { makeOffersMenuItems } from './menu-content'
import { MenuPage } from './menu-page'

const items = makeOffersMenuItems(10)

export function CategoryOffers({ route }: { route: RouteOf<'CategoryOffers'> }) {
  const { t } = useTranslation()
  return (
    <MenuPage
      title={t('ExploreCategory.categoryOffers', { categoryName: route.params.category })}
      items={items}
      testID="category-offers-screen-offers-menu"
    />
  )
}
