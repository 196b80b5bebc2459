import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

export const openExplanation = (title: string, tooltipText: string) => {
  SheetManager.show('usp-table-sheet', { payload: { title, tooltipText } }).catch(logErrorToAppInsights)
}
