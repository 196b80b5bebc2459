import { useEffect } from 'react'

import { useReadAnewTrigger } from '@/api/sign-in/use-read-anew-trigger'
import { useLazyGetExploreMenuContentQuery } from '@/features/content/content-api'
import { useTranslation } from '@/i18n/use-translation'

import type { ExploreNavExtraItem } from '../explore-menu'

export const useExplore = () => {
  const { t } = useTranslation()
  const readAnewTrigger = useReadAnewTrigger()
  const [loadMenu, { data, isError }] = useLazyGetExploreMenuContentQuery()

  // Customers may see another menu than guests.
  useEffect(() => {
    void loadMenu()
  }, [loadMenu, readAnewTrigger])

  return {
    t,
    exploreNavData: data,
    isLoading: !data && !isError,
    retry: () => void loadMenu(),
    extraItems: [
      {
        title: t('ExploreNav.brandsList'),
        destination: { name: 'Brands' },
      },
      {
        title: t('ExploreNav.foodSubscriptions'),
        destination: { name: 'Tidewell' },
      },
      {
        title: t('ExploreNav.healthPlan'),
        destination: { name: 'HealthPlanScreen' },
      },
    ] satisfies ExploreNavExtraItem[],
  }
}
