import { createElement, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { WebPageProps } from './types'

/** The frame's document, unless it belongs to another site. */
const documentOf = (frame: HTMLIFrameElement | null) => {
  try {
    return frame?.contentWindow?.document
  } catch {
    return undefined
  }
}

/** Keys pressed within the frame don't reach the app, which closes its layers with Escape. */
const passOnEscape = ({ type, key }: KeyboardEvent) => {
  if (key === 'Escape') document.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }))
}

/** A page of the web within the app. */
export function WebPage({
  ref,
  uri,
  title,
  onAddress,
  onMessage,
  incognito,
  loadingView,
  style,
  testID,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const loads = useRef(0)
  const [isLoading, setIsLoading] = useState(true)

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        // The frame shares its history with the app: before its first page there are the app's own.
        if (loads.current > 1) frame.current?.contentWindow?.history.back()
      },
    }),
    [],
  )

  const passOnMessage = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isOfPage = source === frame.current?.contentWindow && origin === new URL(uri, location.href).origin
    if (isOfPage && typeof data === 'string') onMessage?.(data)
  })
  useEffect(() => {
    window.addEventListener('message', passOnMessage)
    return () => window.removeEventListener('message', passOnMessage)
  }, [])

  const handleLoad = () => {
    loads.current += 1
    setIsLoading(false)
    const page = documentOf(frame.current)
    page?.addEventListener('keydown', passOnEscape)
    page?.addEventListener('keyup', passOnEscape)
    if (page) onAddress?.(page.URL)
  }

  return (
    <View style={style}>
      {createElement('iframe', {
        ref: frame,
        src: uri,
        title,
        'data-testid': testID,
        onLoad: handleLoad,
        // Where a browser knows this attribute, the page has cookies and storage of its own, for once.
        ...(incognito && { credentialless: '' }),
        style: { border: 0, flex: 1, width: '100%' },
      })}
      {isLoading ? <View style={StyleSheet.absoluteFill}>{loadingView}</View> : null}
    </View>
  )
}
