import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

import type { SupportCategoryPage } from '@/api/contract/content'
import {
  useGetHomeOfHelpContentQuery,
  useGetSupportCategoryQuestionsContentQuery,
} from '@/features/content/content-api'
import type { HomeOfHelpItem } from '@/features/content/support-mappers'
import {
  createMarkers,
  useQuestionScroll,
} from '@/features/support/components/question-scroll/use-question-scroll'
import { SupportStackRoutes, type SupportStackParams } from '@/navigation/routes'

import { getApiKeyFromSlug } from '../content-keys'

export type SupportCategoryNavigation = NativeStackNavigationProp<SupportStackParams, 'SupportCategory'>

const readPage = (page?: SupportCategoryPage) => {
  const block = Object.values(page?.accordionContainerBlocks ?? {})[0]
  const questions = (block?.accordions ?? []).map(({ title, items = [] }) => ({
    title,
    accordionElements: items
      .filter((item) => item.title)
      .map((item) => ({ title: item.title, content: { bodyPortableText: item.contentPortableText } })),
  }))
  return { title: block?.title ?? '', questions }
}

export const useSupportCategory = (slug: string | undefined, navigation: SupportCategoryNavigation) => {
  const { currentData, isFetching } = useGetSupportCategoryQuestionsContentQuery({
    key: getApiKeyFromSlug(slug),
  })
  const { data: homeOfHelpData, isLoading: isLoadingHomeOfHelp } = useGetHomeOfHelpContentQuery()
  const { scrollViewRef, scrollToTop, scrollToMarker } = useQuestionScroll()
  const { title, questions } = readPage(currentData)
  const itemRefs = questions.map(({ accordionElements }) => createMarkers(accordionElements.length))

  const handleSupportLinkPress = (item: HomeOfHelpItem) => {
    if (item.slug === slug) scrollToTop()
    else navigation.replace(SupportStackRoutes.SupportCategory, { supportCategory: item.slug })
  }

  return {
    title,
    questions,
    itemRefs,
    sectionToggleCallbacks: itemRefs.map((group) => (index: number) => scrollToMarker(group[index])),
    homeOfHelpData,
    isLoading: (isFetching && !currentData) || isLoadingHomeOfHelp,
    scrollViewRef,
    handleSupportLinkPress,
  }
}
