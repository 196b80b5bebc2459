import { useFocusEffect, useNavigation, useScrollToTop } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { skipToken } from '@reduxjs/toolkit/query'
import { useCallback } from 'react'

import { useGetOrderHistoryQuery } from '@/features/account/account-api'
import { setSelectedComponent } from '@/features/account/account-slice'
import { useAuth } from '@/features/auth/use-auth'
import type { CommonQuestionsContent, HomeOfHelpItem } from '@/features/content/support-mappers'
import {
  AccountStackRoutes,
  DrawerRoutes,
  RootStackRoutes,
  type SupportStackParams,
  SupportStackRoutes,
} from '@/navigation/routes'
import { useAppDispatch } from '@/store/hooks'

import { createMarkers, useQuestionScroll } from '../../../components/question-scroll/use-question-scroll'
import { useSupportContent } from './use-support-content'

export type SupportNavigation = NativeStackNavigationProp<SupportStackParams, 'Support'>

const mostQuestions = (data?: CommonQuestionsContent) =>
  Math.max(
    0,
    ...(data?.accordionItemCategories ?? []).flatMap(({ sections }) =>
      sections.map(({ accordionElements }) => accordionElements.length),
    ),
  )

export const useSupport = (navigation: SupportNavigation) => {
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const { isSignedIn } = useAuth()
  const history = useGetOrderHistoryQuery(isSignedIn ? undefined : skipToken)
  const orders = isSignedIn ? history.data?.orders : undefined
  const content = useSupportContent(isSignedIn)
  const { scrollViewRef, scrollToMarker } = useQuestionScroll()
  const itemRefs = createMarkers(mostQuestions(content.commonQuestionsData))

  useScrollToTop(scrollViewRef)
  // A function of its own for the effect: it runs on each focus, not on each draw.
  useFocusEffect(
    useCallback(() => scrollViewRef.current?.scrollTo({ y: 0, animated: false }), [scrollViewRef]),
  )

  return {
    ...content,
    isSignedIn,
    orders,
    hasOrders: Boolean(orders?.length),
    isLoadingOrders: history.isLoading,
    itemRefs,
    scrollViewRef,
    onSectionToggle: (index: number) => scrollToMarker(itemRefs[index]),
    handleCallNowPress: () =>
      navigate(DrawerRoutes.RootStack, {
        screen: RootStackRoutes.StoreFinder,
        params: { initialFilters: { vets: true, groom: false, retail: false } },
      }),
    handleSupportLinkPress: ({ slug }: HomeOfHelpItem) =>
      navigation.navigate(SupportStackRoutes.SupportCategory, { supportCategory: slug }),
    orderHistoryViewAllHandler: () => {
      dispatch(setSelectedComponent('orders'))
      navigate(DrawerRoutes.RootStack, {
        screen: RootStackRoutes.AccountStack,
        params: { screen: AccountStackRoutes.AccountSelectorScreen },
      })
    },
  }
}
