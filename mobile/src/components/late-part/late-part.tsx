import type { ComponentType, ReactNode } from 'react'

import { lateCode, useLateCode } from '../../utilities/late-code'
import { Button } from '../button/button'
import { Text } from '../text/text'
import { View } from '../view/view'

/** Stands in the place of something whose code couldn't be loaded. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View flexG center padding="lg" role="alert" gap="lg">
    <Text textAlign="center">This couldn’t be loaded. Please check your connection.</Text>
    <Button label="Try again" fullWidth={false} onPress={onRetry} />
  </View>
)

/**
 * A component whose code loads when it is first drawn, or before by `loadAhead`. `waiting` shows until it is there; when
 * it doesn't come, the customer is asked to try again.
 */
export const latePart = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting?: (props: Props) => ReactNode,
) => {
  const code = lateCode(load)
  function LatePart(props: Props) {
    const { Part, retry } = useLateCode(code)
    if (Part) return <Part {...props} />
    return retry ? <LoadFailure onRetry={retry} /> : waiting?.(props)
  }
  return Object.assign(LatePart, { loadAhead: code.loadAhead })
}
