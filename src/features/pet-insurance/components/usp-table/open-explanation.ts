/*
 * Opens the shared explanation sheet with texts that are already translated.
 */
import { openSheet } from '@/navigation/ways-out'

export const openExplanation = (title: string, tooltipText: string) =>
  openSheet('usp-table-sheet', { payload: { title, tooltipText } })
