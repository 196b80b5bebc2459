import { useRef } from 'react'

import { openPage } from '@/navigation/ways-out'
import type { WebPageHandle } from '@/platform/web-page/types'

import { addressOf, isOutside, type LegalDocPayload } from './legal-doc-pages'

/** Keeps the web view on one document: whatever else it comes to is opened in the browser. */
export const useLegalDocPage = (payload: LegalDocPayload) => {
  const webviewRef = useRef<WebPageHandle>(null)
  const opened = useRef('')
  const uri = addressOf(payload)

  const handleAddress = (address: string) => {
    const outside = isOutside(address, uri) ? address : ''
    // One page is told of several times while it loads.
    if (outside === opened.current) return
    opened.current = outside
    if (!outside) return
    webviewRef.current?.goBack()
    openPage(outside)
  }

  const takeOver = (address: string) => {
    if (!isOutside(address, uri)) return false
    openPage(address)
    return true
  }

  return { uri, webviewRef, handleAddress, takeOver }
}
