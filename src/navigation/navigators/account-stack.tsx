import { ManagePlanHeader } from '../headers/manage-plan-header'
import { RegistrationHeader } from '../headers/registration-header'
import { AccountHeader, AuthHeader } from '../headers/simple-headers'
import { globalStackOptions } from '../options'
import type { AccountStackParams } from '../routes'
import { createStack, headerOption } from './create-stack'

/** Sign-in, registration, every account screen and the management of plans. */
export const AccountStack = createStack<AccountStackParams>({
  route: 'AccountStack',
  first: 'LoginScreen',
  options: { ...globalStackOptions, ...headerOption(AccountHeader) },
  screens: {
    AccountSelectorScreen: {},
    AddAddressScreen: {},
    AddPaymentScreen: {},
    AddPetProfileScreen: {},
    ContactPreferences: {},
    EditAddressScreen: {},
    EditMyVipClubCardScreen: {},
    EditMyVipCharityScreen: {},
    EditPersonalDetailsScreen: {},
    EditPetProfileScreen: {},
    LoginScreen: { header: AuthHeader },
    SettingsScreen: {},
    VerificationScreen: {},
    EditPreferredPetcareCentreScreen: {},
    DynamicRegistrationScreen: {
      header: RegistrationHeader,
      initialParams: { flowName: 'EnhancedEcommRegistrationFlow', preselectedRadioButton: 'Join' },
    },
    YourVipClubCardScreen: {},
    OpsMessage: {},
    TermsAndConditionsApp: {},
    TermsAndConditionsTovenwick: {},
    TermsAndConditionsVipClub: {},
    ManagePetCarePlan: { header: ManagePlanHeader, idParam: 'subscriptionId' },
    UpcomingOrderScreen: {},
    RemoveItemConfirmationScreen: {},
    DeliveryDetailsScreen: {},
    CancellationSummaryScreen: {},
    SkipDeliveryInterventionScreen: {},
    CancellationInterventionScreen: {},
    SubscriptionPaymentDetailsScreen: {},
  },
})
