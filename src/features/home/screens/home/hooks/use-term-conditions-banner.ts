import { SheetManager } from '@/platform/sheets'
import { useStoredFlag } from '@/store/storage'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Once dismissed or followed, the banner stays away for as long as the app keeps its data. */
export const useTermConditionsBanner = () => {
  const [showBanner, setShowBanner] = useStoredFlag('showT&CBanner', true)
  const saveToLocalStorage = () => setShowBanner(false)
  return {
    showBanner,
    saveToLocalStorage,
    openLegalDocWebView: () => {
      SheetManager.show('legal-doc-webview-sheet', { payload: { docType: 'Terms and Conditions' } })
        .then(saveToLocalStorage)
        .catch(logErrorToAppInsights)
    },
  }
}
