/*
 * Holds the stack beneath the drawer: the tabs, the other stacks and sections, and the screens
 * that open over them all. BottomTabs is imported directly because it is the usual start, whereas
 * the rest of the navigators go through lateScreen. Once the splash has ended, three of those are
 * fetched ahead, one by one.
 */
import { useEffect } from 'react'

import { useInitAuth } from '@/features/auth/use-init-auth'
import { usePreloadBasket } from '@/features/basket/use-preload-basket'
import { useCheckAppVersions } from '@/features/diagnostics/use-check-app-versions'
import { splashEnded } from '@/features/home/splash-end'

import { Header } from '../headers/header'
import { BackHeader, CrossHeader } from '../headers/simple-headers'
import { lateScreen } from '../late-screen'
import type { RootStackParams } from '../routes'
import { BottomTabsNavigator } from './bottom-tabs'
import { createStack, type StackProps } from './create-stack'

/**
 * Each of these must be made once, out here: the same object is the screen's component below and,
 * for three of them, carries the loadAhead that RootStack calls.
 */
const AccountStack = lateScreen(async () => (await import('./account-stack')).AccountStack)
const CheckoutStack = lateScreen(async () => (await import('./checkout-stack')).CheckoutStack)
/**
 * Comes from the same module as CheckoutStack, so whichever loads first brings the code of both.
 */
const BasketStack = lateScreen(async () => (await import('./checkout-stack')).BasketStack)
const DevStack = lateScreen(async () => (await import('./dev-stack')).DevStack)
const GroomingStack = lateScreen(async () => (await import('./section-stacks')).GroomingStack)
const PetPlanStack = lateScreen(async () => (await import('./section-stacks')).PetPlanStack)

/**
 * Serves as the defaults of VouchersAndOffers and as the way on from Voucher, so both lead to the
 * same view of the list.
 */
const vouchers = {
  name: 'VouchersAndOffers',
  params: { excludeInstoreVouchersAndShowApply: false },
} as const
/**
 * This screen belongs to BookingsStack and is no sibling of the screens below, so open.instead
 * finds the way to it through targetOf.
 */
const healthPlans = { name: 'HealthPlanScreen' } as const

/**
 * These options take the place of globalStackOptions instead of adding to them. With headerShown
 * false, a nested navigator draws its own header without a second one above it; an entry with a
 * header turns it on again through headerOption.
 */
const RootScreens = createStack<RootStackParams>({
  route: 'RootStack',
  first: 'BottomTabs',
  options: { headerShown: false, animation: 'fade' },
  screens: {
    BottomTabs: { component: BottomTabsNavigator },
    AccountStack: { component: AccountStack },
    CheckoutStack: { component: CheckoutStack },
    ComingSoon: { header: BackHeader },
    DevStack: { component: DevStack },
    BasketStack: { component: BasketStack },
    StoreFinder: { header: CrossHeader, isDragged: true },
    PetCareCentre: { header: BackHeader },
    Veltano: { header: BackHeader },
    Clipwell: { header: BackHeader },
    VouchersAndOffers: {
      header: CrossHeader,
      initialParams: vouchers.params,
    },
    Voucher: { header: BackHeader, afterSession: vouchers },
    PetPlan: { component: PetPlanStack },
    ClubMessagingDetail: { header: CrossHeader },
    Grooming: { component: GroomingStack },
    CreateHealthPlan: { header: BackHeader, idParam: 'globalPetId', afterSession: healthPlans },
    PetWeightConflict: { header: BackHeader, afterSession: healthPlans },
    SelectExistingPet: { header: BackHeader, afterSession: healthPlans },
    FilterScreen: { isSheet: true },
    PetCareCentreVets: { isSheet: true },
    PetCareCentreGrooming: { isSheet: true },
    ForcedUpdate: { header: () => <Header /> },
  },
})

/** Every screen of the app. The work that starts with it is the sign-in, the basket and the version check. */
export function RootStack({ screenName }: StackProps<keyof RootStackParams>) {
  useInitAuth()
  usePreloadBasket()
  useCheckAppVersions()
  useEffect(() => {
    // Small, and close to everything that a shopper may press next.
    const stacks = [BasketStack, CheckoutStack, AccountStack]
    // Nothing waits for this promise, and a failed load is swallowed, so one stack that can't be
    // fetched neither stops the next nor raises an unhandled rejection.
    void splashEnded.then(async () => {
      for (const stack of stacks) await stack.loadAhead?.().catch(() => undefined)
    })
  }, [])
  return <RootScreens screenName={screenName} />
}
