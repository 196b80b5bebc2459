import { useFocusEffect, useScrollToTop } from '@react-navigation/native'
import { skipToken } from '@reduxjs/toolkit/query'
import { useCallback } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import type { CommonQuestionsContent, HomeOfHelpItem } from '@/features/content/support-mappers'
import { setSelectedComponent } from '@/features/customer/account-slice'
import { selectIsGuest } from '@/features/customer/who-is-here'
import { useGetOrderHistoryQuery } from '@/features/orders/orders-api'
import {
  createMarkers,
  useQuestionScroll,
} from '@/features/support/components/question-scroll/use-question-scroll'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useSupportContent } from './use-support-content'

const mostQuestions = (data?: CommonQuestionsContent) =>
  Math.max(
    0,
    ...(data?.accordionItemCategories ?? []).flatMap(({ sections }) =>
      sections.map(({ accordionElements }) => accordionElements.length),
    ),
  )

export const useSupport = () => {
  const dispatch = useAppDispatch()
  const open = useOpen()
  const isSignedIn = useIsSignedIn()
  const history = useGetOrderHistoryQuery(isSignedIn ? undefined : skipToken)
  const orders = isSignedIn ? history.data?.orders : undefined
  const content = useSupportContent()
  const { scrollViewRef, scrollToMarker } = useQuestionScroll()
  const itemRefs = createMarkers(mostQuestions(content.commonQuestionsData))

  useScrollToTop(scrollViewRef)
  // A function of its own for the effect: it runs on each focus, not on each draw.
  useFocusEffect(
    useCallback(() => scrollViewRef.current?.scrollTo({ y: 0, animated: false }), [scrollViewRef]),
  )

  return {
    ...content,
    isGuest: useAppSelector(selectIsGuest),
    orders,
    hasOrders: Boolean(orders?.length),
    isLoadingOrders: history.isLoading,
    itemRefs,
    scrollViewRef,
    onSectionToggle: (index: number) => scrollToMarker(itemRefs[index]),
    handleCallNowPress: () =>
      open('StoreFinder', { initialFilters: { vets: true, groom: false, retail: false } }),
    handleSupportLinkPress: ({ slug }: HomeOfHelpItem) => open('SupportCategory', { supportCategory: slug }),
    orderHistoryViewAllHandler: () => {
      dispatch(setSelectedComponent('orders'))
      open('AccountSelectorScreen')
    },
  }
}
