import { AnimatedView } from '../animated-view/animated-view'
import type { ViewProps } from '../view/view'
import { useExpandableContext } from './hooks/use-expandable-context'

/** Shows its children only while the enclosing `Expandable` is expanded. */
export function ExpandableContent({
  children,
  testID,
  style,
}: Pick<ViewProps, 'children' | 'testID' | 'style'>) {
  const { expanded } = useExpandableContext()
  if (!expanded) return null
  return (
    <AnimatedView
      from={{ opacity: 0, translateY: -6 }}
      animate={{ opacity: 1, translateY: 0 }}
      transition={{ type: 'timing', duration: 180 }}
      testID={testID}
      style={style}
    >
      {children}
    </AnimatedView>
  )
}
