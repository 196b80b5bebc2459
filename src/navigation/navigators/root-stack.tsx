import { usePreloadBasket } from '@/features/basket/use-preload-basket'
import { useInitAuth } from '@/features/auth/use-init-auth'
import { useCheckAppVersions } from '@/features/diagnostics/use-check-app-versions'

import { Header } from '../headers/header'
import { BackHeader, CrossHeader } from '../headers/simple-headers'
import { lateScreen } from '../late-screen'
import type { RootStackParams } from '../routes'
import { AccountStack } from './account-stack'
import { BottomTabsNavigator } from './bottom-tabs'
import { BasketStack, CheckoutStack } from './checkout-stack'
import { createStack } from './create-stack'
import type { StackProps } from './create-stack'
import { DevStack } from './dev-stack'

const GroomingStack = lateScreen(async () => (await import('./section-stacks')).GroomingStack)
const PetPlanStack = lateScreen(async () => (await import('./section-stacks')).PetPlanStack)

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
    StoreFinder: { header: CrossHeader },
    PetCareCentre: { header: BackHeader },
    Veltano: { header: BackHeader },
    Clipwell: { header: BackHeader },
    VouchersAndOffers: {
      header: CrossHeader,
      initialParams: { excludeInstoreVouchersAndShowApply: false },
    },
    Voucher: { header: BackHeader },
    PetPlan: { component: PetPlanStack },
    ClubMessagingDetail: { header: CrossHeader },
    Grooming: { component: GroomingStack },
    CreateHealthPlan: { header: BackHeader, idParam: 'globalPetId' },
    PetWeightConflict: { header: BackHeader },
    SelectExistingPet: { header: BackHeader },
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
  return <RootScreens screenName={screenName} />
}
