/*
 * Builds the grooming and the pet plan sections, each a drawer navigator nested in the root stack.
 * createSection takes the page names, a menu title, a button and the menu's rows, and returns the
 * component that the root stack loads late. It doesn't go through createStack, so idParam,
 * needsSignIn and the like have no counterpart here; only screenFrame and screenOf are shared.
 */
import { createDrawerNavigator } from '@react-navigation/drawer'
import type { ReactNode } from 'react'
import { Platform } from 'react-native'

import { BookAppointmentButton } from '@/features/grooming/components/book-appointment-button'
import { GetQuoteButton } from '@/features/pet-insurance/components/get-quote-button'
import { addTexts } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/text-key'
import { groomingTexts } from '@/i18n/texts/grooming'
import { petInsuranceTexts } from '@/i18n/texts/pet-insurance'

import { PetPlanHeader } from '../headers/pet-plan-header'
import type { GroomingStackParams, PetPlanStackParams } from '../routes'
import { screenFrame } from '../screen-frame'
import { screenOf } from '../screen-of'
import { SectionMenu, type SectionMenuRow } from '../side-drawer/section-menu'
import { WhileOpen } from '../side-drawer/while-open'
import type { StackProps } from './create-stack'

// Runs as the module loads, hence before either section can be drawn: the menus' titles and rows
// are keys into these texts.
addTexts(groomingTexts)
addTexts(petInsuranceTexts)

/** A section of the app with a side menu of its own. */
const createSection = <Name extends string>(
  names: Name[],
  title: TextKey,
  action: ReactNode,
  rows: SectionMenuRow[],
) => {
  // Made once for each section, outside the component. Made inside, it would be a new component
  // type at every draw, and the pages would mount anew and lose their state.
  const { Navigator, Screen } = createDrawerNavigator()
  // Without a screenName, initialRouteName is undefined and the drawer starts on the first of the
  // names: Main for grooming, PetPlanHome for pet plans. Their order therefore matters.
  return function Section({ screenName }: StackProps<Name>) {
    // With the "history" behaviour, back returns to the page of the section seen last, not to the
    // first one.
    return (
      <Navigator
        initialRouteName={screenName}
        backBehavior="history"
        drawerContent={({ navigation }) => (
          <WhileOpen>
            <SectionMenu navigation={navigation} title={title} action={action} rows={rows} />
          </WhileOpen>
        )}
        screenLayout={screenFrame}
        screenOptions={{
          drawerType: 'front',
          header: (props) => <PetPlanHeader {...props} />,
          // There a swipe from the edge leads back, out of the section.
          ...(Platform.OS === 'ios' && { swipeEdgeWidth: 0 }),
        }}
      >
        {names.map((name) => (
          <Screen key={name} name={name} component={screenOf(name)} />
        ))}
      </Navigator>
    )
  }
}

/**
 * The names make the screens, the rows only the menu. Main has no row, while StoreFinder and
 * HomeScreen have rows but lie outside the section. The type rejects an unknown name but doesn't
 * notice one left out, which would then have no screen.
 */
export const GroomingStack = createSection<keyof GroomingStackParams>(
  ['Main', 'AboutUs', 'FAQs', 'Services', 'SevenPoints', 'Upgrade'],
  'Grooming.SideNav.title',
  <BookAppointmentButton />,
  [
    ['Grooming.SideNav.sections.about', { name: 'AboutUs' }],
    ['Grooming.SideNav.sections.services', { name: 'Services' }],
    ['Grooming.SideNav.sections.upgrades', { name: 'Upgrade' }],
    ['Grooming.SideNav.sections.sevenPoints', { name: 'SevenPoints' }],
    [
      'Grooming.SideNav.sections.finder',
      { name: 'StoreFinder', params: { initialFilters: { groom: true, vets: false, retail: false } } },
    ],
    ['Grooming.SideNav.sections.faqs', { name: 'FAQs' }],
    ['Grooming.SideNav.sections.backToShop', { name: 'HomeScreen' }],
  ],
)

/**
 * Six rows lead to PlanDetails and differ only in their page. A drawer holds one route for each
 * name, so going from DOG to CAT gives the same screen new params; it can't count on being mounted
 * afresh.
 */
export const PetPlanStack = createSection<keyof PetPlanStackParams>(
  ['PetPlanHome', 'Faq', 'ContactUs', 'Policy', 'PlanDetails'],
  'PetPlan.Navigation.title',
  <GetQuoteButton />,
  [
    ['PetPlan.Navigation.items.dog', { name: 'PlanDetails', params: { page: 'DOG' } }],
    ['PetPlan.Navigation.items.puppy', { name: 'PlanDetails', params: { page: 'PUPPY' } }],
    ['PetPlan.Navigation.items.cat', { name: 'PlanDetails', params: { page: 'CAT' } }],
    ['PetPlan.Navigation.items.kitten', { name: 'PlanDetails', params: { page: 'KITTEN' } }],
    ['PetPlan.Navigation.items.rabbit', { name: 'PlanDetails', params: { page: 'RABBIT' } }],
    ['PetPlan.Navigation.items.mutli', { name: 'PlanDetails', params: { page: 'MULTI' } }],
    ['PetPlan.Navigation.items.policy', { name: 'Policy' }],
    ['PetPlan.Navigation.items.contactUs', { name: 'ContactUs' }],
    ['PetPlan.Navigation.items.faqs', { name: 'Faq' }],
  ],
)
