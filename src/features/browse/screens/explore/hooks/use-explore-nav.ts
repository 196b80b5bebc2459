import { useRef, useState } from 'react'
import type { FlatList, SectionList } from 'react-native'

import type { ExploreMenuNode } from '@/api/contract/content'
import { useTranslation } from '@/i18n/use-translation'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { getExploreNavTier, getWrappedExploreNav } from '../explore-menu'
import type { ExploreNavExtraItem, ExploreNavItem } from '../explore-menu'
import { useMenuDestination } from './use-menu-destination'
import { useTabPress } from './use-tab-press'

/** Which tier of the menu is shown, and what a press on a row does. */
export const useExploreNav = (navData: ExploreMenuNode, extraItems: ExploreNavExtraItem[]) => {
  const { t } = useTranslation()
  const openDestination = useMenuDestination()
  const [path, setPath] = useState<number[]>([])
  const listRef = useRef<(FlatList<ExploreNavItem> & SectionList<ExploreNavItem, ExploreNavItem>) | null>(
    null,
  )

  useTabPress(() => {
    if (path.length > 0) setPath([])
    else listRef.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false })
  })

  const itemToDisplay = getExploreNavTier(
    path,
    getWrappedExploreNav(navData, extraItems, t('ExploreNav.shopByPet')),
  )

  const handleNav = ({ itemPath, data, title, target, onPress }: ExploreNavItem) => {
    if (onPress) return onPress()
    try {
      if (data.length > 0 || !openDestination(title, target?.value)) setPath(itemPath)
    } catch (error) {
      // A path whose escapes can't be read leads nowhere.
      logErrorToAppInsights(error)
    }
  }

  return {
    listRef,
    itemToDisplay,
    showBackButton: itemToDisplay.itemPath.length > 0,
    handleBack: () => setPath(itemToDisplay.itemPath.slice(0, -1)),
    handleNav,
  }
}
