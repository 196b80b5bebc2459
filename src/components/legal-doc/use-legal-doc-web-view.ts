import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export type LegalDocType =
  | 'App Terms and Conditions'
  | 'Terms and Conditions'
  | 'Privacy Policy'
  | 'Tovenwick Club Terms and Conditions'

const openLegalDocWebView = async (docType: LegalDocType) => {
  try {
    await SheetManager.show('legal-doc-webview-sheet', { payload: { docType } })
  } catch (error) {
    logErrorToAppInsights(error)
  }
}

/** Opens the retailer's legal documents in a sheet. */
export const useLegalDocWebView = () => ({
  openLegalDocWebView,
  navigateToPrivacyPolicy: () => openLegalDocWebView('Privacy Policy'),
})
