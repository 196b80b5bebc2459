import type { SiteNavigationCategoriesDocument } from '@/api/contract/content'
import type { TabOption } from '@/components/design-system'
import type { useTranslation } from '@/i18n/use-translation'

type Translate = ReturnType<typeof useTranslation>['t']

export const generateTabItems = (
  t: Translate,
  navigation?: SiteNavigationCategoriesDocument,
): TabOption[] => {
  const items = navigation?.items
  if (!items) return []
  return [
    ...(items.topCategories?.length
      ? [{ label: t('CategoryScreen.topCategories'), id: 'topCategories' }]
      : []),
    { label: t('CategoryScreen.categories'), id: 'categories' },
    { label: items.offersPage?.name || t('CategoryScreen.offers'), id: 'item3' },
  ]
}
