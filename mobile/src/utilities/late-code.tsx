import { useEffect, useState, type ComponentType, type ReactNode } from 'react'

import { loadCode, onceReachable } from './load-code'

type LateCode<Props> = { arrived?: ComponentType<Props>; loadAhead: () => Promise<ComponentType<Props>> }

/** A component's code that loads when it is first drawn, or before by `loadAhead`; then it is drawn at once. */
export const lateCode = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const code: LateCode<Props> = { loadAhead: async () => (code.arrived ??= await load()) }
  return code
}

/**
 * `retry` is there when the code couldn't be loaded. It is called by itself once the connection is back. After a release
 * the page may load anew for what is needed.
 */
export const useLateCode = <Props extends object>(code: LateCode<Props>, isNeeded = true) => {
  const [Part, setPart] = useState(() => code.arrived)
  const [hasFailed, setHasFailed] = useState(false)
  const [retry] = useState(() => () => setHasFailed(false))

  useEffect(() => {
    if (Part) return undefined
    if (hasFailed) return onceReachable(retry)
    let isWanted = true
    const arrival = isNeeded ? loadCode(code.loadAhead) : code.loadAhead()
    arrival.then(
      (part) => isWanted && setPart(() => part),
      () => isWanted && setHasFailed(true),
    )
    return () => {
      isWanted = false
    }
  }, [code, Part, hasFailed, retry, isNeeded])
  return { Part, retry: hasFailed ? retry : undefined }
}

/**
 * A late component that nobody misses for long: until it is there, `instead` shows. What has that is never worth a new
 * page: a spinner shows while something is under way.
 */
export const lateExtra = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  instead?: (props: Props) => ReactNode,
) => {
  const code = lateCode(load)
  return function LateExtra(props: Props) {
    const { Part } = useLateCode(code, !instead)
    return Part ? <Part {...props} /> : instead?.(props)
  }
}
