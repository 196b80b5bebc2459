import { AccountStackRoutes } from './routes'

const openRoutes: string[] = [
  // It asks by itself.
  AccountStackRoutes.DynamicRegistration,
  AccountStackRoutes.ManagePetCarePlan,
  AccountStackRoutes.UpcomingOrderScreen,
  AccountStackRoutes.SkipDeliveryIntervention,
  AccountStackRoutes.CancellationIntervention,
  AccountStackRoutes.CancellationSummary,
  AccountStackRoutes.DeliveryDetails,
  AccountStackRoutes.SubscriptionPaymentDetails,
  AccountStackRoutes.RemoveItemConfirmation,
]

/** Whoever isn't in the club may still manage the plans they pay for, and go on with an open sign-up. */
export const isViewableWithoutVip = (routeName: string | undefined, selectedComponent: string) =>
  routeName === AccountStackRoutes.AccountSelectorScreen
    ? selectedComponent === 'petcarePlans'
    : openRoutes.includes(routeName ?? '')
