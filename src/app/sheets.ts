import type { ComponentType } from 'react'

/** What a sheet's component is given. It draws the library's sheet frame under its own id. */
export type SheetProps = { sheetId: string; payload?: unknown }
type Load = () => Promise<ComponentType<never>>

/** The app's bottom sheets. Each loads its code when it is first shown. */
export const sheets = {
  'mini-basket-sheet': async () =>
    (await import('@/features/product/screens/mini-basket/mini-basket')).MiniBasket,
  'paypal-webview-sheet': async () =>
    (await import('@/features/checkout/components/paypal/paypal-web-view')).PayPalWebView,
  'three-ds-webview-sheet': async () =>
    (await import('@/features/checkout/components/three-ds/three-ds-web-view')).ThreeDSWebView,
  'marketing-consent-read-more': async () =>
    (await import('@/features/registration/screens/marketing-consent-read-more/marketing-consent-read-more'))
      .MarketingConsentReadMore,
  'nested-text-sheet': async () =>
    (await import('@/features/registration/screens/nested-text-sheet/nested-text-sheet')).NestedTextSheet,
  'vip-club-card-sheet': async () =>
    (await import('@/features/registration/screens/vip-club-card-sheet/vip-club-card-sheet'))
      .VipClubCardSheet,
  'barcode-scanner-sheet': async () =>
    (await import('@/components/barcode-scanner/barcode-scanner')).BarcodeScanner,
  'store-finder-card-sheet': async () =>
    (await import('@/features/pet-care-centres/screens/store-finder-card-sheet/store-finder-card-sheet'))
      .StoreFinderCardSheet,
  'click-and-collect-check-availability-sheet': async () =>
    (
      await import('@/features/product/screens/click-and-collect-check-availability/click-and-collect-check-availability-sheet')
    ).ClickAndCollectCheckAvailabilitySheet,
  'home-delivery-check-availability-sheet': async () =>
    (
      await import('@/features/product/screens/home-delivery-check-availability/home-delivery-check-availability-sheet')
    ).HomeDeliveryCheckAvailabilitySheet,
  'live-chat-webview-sheet': async () =>
    (await import('@/features/support/screens/live-chat-webview/live-chat-webview')).LiveChatWebview,
  'legal-doc-webview-sheet': async () =>
    (await import('@/components/legal-doc/sheet/legal-doc-web-view')).LegalDocWebView,
  'tidewell-sheet': async () =>
    (await import('@/features/product/screens/tidewell-sheet/tidewell-sheet')).TidewellSheet,
  'health-plan-info-sheet': async () =>
    (await import('@/features/product/screens/health-plan-info-sheet/health-plan-info-sheet'))
      .HealthPlanInfoSheet,
  'pet-weight-sheet': async () =>
    (await import('@/features/health-plan/screens/pet-weight-sheet/pet-weight-sheet')).PetWeightSheet,
  'store-details-sheet': async () =>
    (await import('@/features/orders/screens/store-details/store-details')).StoreDetails,
  'dog-services-more-info': async () =>
    (await import('@/features/grooming/screens/more-info/more-info')).MoreInfo,
  'my-tovenwick-club-messaging-sheet': async () =>
    (await import('@/features/my-pets/screens/club-messaging/club-messaging-sheet')).ClubMessagingSheet,
  'payment-options-sheet': async () =>
    (await import('@/features/checkout/components/payment-options/payment-options-sheet'))
      .PaymentOptionsSheet,
  'usp-table-sheet': async () =>
    (await import('@/features/pet-insurance/screens/usp-table-sheet/usp-table-sheet')).UspTableSheet,
  'onboarding-tutorial-sheet': async () =>
    (await import('@/features/home/screens/onboarding-tutorial/onboarding-tutorial-sheet'))
      .OnBoardingTutorialSheet,
  'accept-terms-sheet': async () =>
    (await import('@/features/registration/screens/accept-terms-sheet/accept-terms-sheet')).AcceptTermsSheet,
  'subscription-prices-disclaimer-sheet': async () =>
    (await import('@/features/subscriptions/screens/prices-disclaimer/prices-disclaimer-sheet'))
      .PricesDisclaimerSheet,
} satisfies Record<string, Load>

export type SheetId = keyof typeof sheets

/** A link from outside closes all but these: the bank, PayPal and the club wait for an answer. */
export const sheetsToAnswer: readonly string[] = [
  'three-ds-webview-sheet',
  'paypal-webview-sheet',
  'accept-terms-sheet',
] satisfies SheetId[]

type Props<Id extends SheetId> = Parameters<Awaited<ReturnType<(typeof sheets)[Id]>>>[0]

/** What a sheet is shown with: the payload that its component asks for. */
export type SheetPayload<Id extends SheetId> =
  Props<Id> extends { payload?: infer Payload } ? Payload : undefined

/** What a sheet that asks something answers when it closes; nothing when it was only closed. */
type Answers = {
  'barcode-scanner-sheet': string
  'paypal-webview-sheet': 'approved'
  'three-ds-webview-sheet': string
}

export type SheetAnswer<Id extends SheetId> = Id extends keyof Answers ? Answers[Id] | undefined : undefined
