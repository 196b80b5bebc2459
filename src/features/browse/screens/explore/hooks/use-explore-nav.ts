import { useRef, useState } from 'react'
import type { FlatList, SectionList } from 'react-native'

import type { ExploreMenuNode } from '@/api/contract/content'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import {
  getExploreNavTier,
  getWrappedExploreNav,
  type ExploreNavExtraItem,
  type ExploreNavItem,
} from '../explore-menu'
import { useMenuDestination } from './use-menu-destination'
import { useTabPress } from './use-tab-press'

/** Which tier of the menu is shown, and what a press on a row does. */
export const useExploreNav = (navData: ExploreMenuNode, extraItems: ExploreNavExtraItem[]) => {
  const { t } = useTranslation()
  const open = useOpen()
  const openDestination = useMenuDestination()
  // The tiers gone through, by their places. A row of a section leads two tiers down at once.
  const [trail, setTrail] = useState<number[][]>([])
  const listRef = useRef<(FlatList<ExploreNavItem> & SectionList<ExploreNavItem, ExploreNavItem>) | null>(
    null,
  )

  useTabPress(() => {
    if (trail.length > 0) setTrail([])
    else listRef.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false })
  })

  const itemToDisplay = getExploreNavTier(
    trail.at(-1) ?? [],
    getWrappedExploreNav(navData, extraItems, t('ExploreNav.shopByPet')),
  )

  const handleNav = ({ itemPath, data, title, target, destination }: ExploreNavItem) => {
    if (destination) return open.to(destination)
    try {
      if (data.length > 0 || !openDestination(title, target?.value)) setTrail([...trail, itemPath])
    } catch (error) {
      // A path whose escapes can't be read leads nowhere.
      logErrorToAppInsights(error)
    }
  }

  return {
    listRef,
    itemToDisplay,
    showBackButton: trail.length > 0,
    handleBack: () => setTrail(trail.slice(0, -1)),
    handleNav,
  }
}
