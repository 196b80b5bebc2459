/*
 * Feeds createStack a table of screens and gets back one native stack. The spread order matters:
 * headerOption(AccountHeader) comes after the global options and so replaces their MainHeader,
 * while an entry with its own header replaces AccountHeader in turn.
 */
import { ManagePlanHeader } from '../headers/manage-plan-header'
import { RegistrationHeader } from '../headers/registration-header'
import { AccountHeader, AuthHeader } from '../headers/simple-headers'
import { globalStackOptions } from '../options'
import type { AccountStackParams } from '../routes'
import { createStack, headerOption } from './create-stack'

/**
 * Makes createStack wrap the screen in ownerOnly with no afterSession, so an ended session resets
 * the stack to LoginScreen, or to AccountSelectorScreen if another customer is signed in.
 * LoginScreen must stay without it, being where that reset leads. ManagePetCarePlan spreads the
 * object to add to it; the other entries share it unchanged.
 */
const own = { needsSignIn: true }

/** Sign-in, registration, every account screen and the management of plans. */
export const AccountStack = createStack<AccountStackParams>({
  route: 'AccountStack',
  first: 'LoginScreen',
  options: { ...globalStackOptions, ...headerOption(AccountHeader) },
  screens: {
    AccountSelectorScreen: own,
    AddAddressScreen: own,
    AddPaymentScreen: own,
    AddPetProfileScreen: own,
    ContactPreferences: own,
    EditAddressScreen: own,
    EditMyVipClubCardScreen: own,
    EditMyVipCharityScreen: own,
    EditPersonalDetailsScreen: own,
    EditPetProfileScreen: own,
    LoginScreen: { header: AuthHeader },
    SettingsScreen: {},
    VerificationScreen: {},
    EditPreferredPetcareCentreScreen: own,
    DynamicRegistrationScreen: {
      header: RegistrationHeader,
      initialParams: { flowName: 'EnhancedEcommRegistrationFlow', preselectedRadioButton: 'Join' },
    },
    YourVipClubCardScreen: own,
    OpsMessage: {},
    TermsAndConditionsApp: {},
    TermsAndConditionsTovenwick: {},
    TermsAndConditionsVipClub: {},
    ManagePetCarePlan: { ...own, header: ManagePlanHeader, idParam: 'subscriptionId' },
    UpcomingOrderScreen: own,
    RemoveItemConfirmationScreen: own,
    DeliveryDetailsScreen: own,
    CancellationSummaryScreen: own,
    SkipDeliveryInterventionScreen: own,
    CancellationInterventionScreen: own,
    SubscriptionPaymentDetailsScreen: own,
  },
})
