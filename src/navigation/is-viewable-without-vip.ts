import { AccountStackRoutes } from './routes'

const planRoutes: string[] = [
  AccountStackRoutes.ManagePetCarePlan,
  AccountStackRoutes.UpcomingOrderScreen,
  AccountStackRoutes.SkipDeliveryIntervention,
  AccountStackRoutes.CancellationIntervention,
  AccountStackRoutes.CancellationSummary,
  AccountStackRoutes.DeliveryDetails,
  AccountStackRoutes.SubscriptionPaymentDetails,
  AccountStackRoutes.RemoveItemConfirmation,
]

/** Whoever isn't in the club may still manage the plans they pay for. */
export const isViewableWithoutVip = (routeName: string | undefined, selectedComponent: string) =>
  routeName === AccountStackRoutes.AccountSelectorScreen
    ? selectedComponent === 'petcarePlans'
    : planRoutes.includes(routeName ?? '')
