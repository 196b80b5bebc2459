import { createDrawerNavigator } from '@react-navigation/drawer'

import { addTexts } from '@/i18n/i18n'
import { groomingTexts } from '@/i18n/texts/grooming'
import { petInsuranceTexts } from '@/i18n/texts/pet-insurance'

import { PetPlanHeader } from '../headers/pet-plan-header'
import type { GroomingStackParams, PetPlanStackParams } from '../routes'
import { screenFrame } from '../screen-frame'
import { screenOf } from '../screens'
import { SectionMenu } from '../side-drawer/section-menu'
import type { SectionMenuRow } from '../side-drawer/section-menu'
import type { StackProps } from './create-stack'

addTexts(groomingTexts)
addTexts(petInsuranceTexts)

/** A section of the app with a side menu of its own. */
const createSection = <Name extends string>(names: Name[], title: string, rows: SectionMenuRow[]) => {
  const { Navigator, Screen } = createDrawerNavigator()
  return function Section({ screenName }: StackProps<Name>) {
    return (
      <Navigator
        initialRouteName={screenName}
        backBehavior="history"
        drawerContent={({ navigation }) => <SectionMenu navigation={navigation} title={title} rows={rows} />}
        screenLayout={screenFrame}
        screenOptions={{ drawerType: 'front', header: (props) => <PetPlanHeader {...props} /> }}
      >
        {names.map((name) => (
          <Screen key={name} name={name} component={screenOf(name)} />
        ))}
      </Navigator>
    )
  }
}

const salons = {
  screen: 'StoreFinder',
  params: { initialFilters: { groom: true, vets: false, retail: false } },
}
const home = { screen: 'BottomTabs', params: { screen: 'HomeStack', params: { screen: 'HomeScreen' } } }

export const GroomingStack = createSection<keyof GroomingStackParams>(
  ['Main', 'AboutUs', 'FAQs', 'Services', 'SevenPoints', 'Upgrade'],
  'Grooming.SideNav.title',
  [
    ['Grooming.SideNav.sections.about', 'AboutUs', {}],
    ['Grooming.SideNav.sections.services', 'Services'],
    ['Grooming.SideNav.sections.upgrades', 'Upgrade'],
    ['Grooming.SideNav.sections.sevenPoints', 'SevenPoints'],
    ['Grooming.SideNav.sections.finder', 'RootStack', salons],
    ['Grooming.SideNav.sections.faqs', 'FAQs'],
    ['Grooming.SideNav.sections.backToShop', 'RootStack', home],
  ],
)

export const PetPlanStack = createSection<keyof PetPlanStackParams>(
  ['PetPlanHome', 'Faq', 'ContactUs', 'Policy', 'PlanDetails'],
  'PetPlan.Navigation.title',
  [
    ['PetPlan.Navigation.items.dog', 'PlanDetails', { page: 'DOG' }],
    ['PetPlan.Navigation.items.puppy', 'PlanDetails', { page: 'PUPPY' }],
    ['PetPlan.Navigation.items.cat', 'PlanDetails', { page: 'CAT' }],
    ['PetPlan.Navigation.items.kitten', 'PlanDetails', { page: 'KITTEN' }],
    ['PetPlan.Navigation.items.rabbit', 'PlanDetails', { page: 'RABBIT' }],
    ['PetPlan.Navigation.items.mutli', 'PlanDetails', { page: 'MULTI' }],
    ['PetPlan.Navigation.items.policy', 'Policy'],
    ['PetPlan.Navigation.items.contactUs', 'ContactUs'],
    ['PetPlan.Navigation.items.faqs', 'Faq'],
  ],
)
