import { useEffect, useRef } from 'react'

import { isEnhanced, logTraceToAppInsights } from './telemetry'

/** Traces what a component stands on: each text when it is first there, and again whenever it has changed. */
export const useTraces = (textsNow: () => (string | false | undefined)[]) => {
  const told = useRef<ReturnType<typeof textsNow>>([])
  useEffect(() => {
    if (!isEnhanced) return
    const texts = textsNow()
    texts.forEach((text, place) => {
      if (text && text !== told.current[place]) logTraceToAppInsights(text)
    })
    told.current = texts
  })
}
