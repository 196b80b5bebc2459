import { Children, Fragment, isValidElement, type ReactNode } from 'react'

/** The children as one flat list, with fragments replaced by what they hold. */
export function flattenChildren(children: ReactNode): ReactNode[] {
  return Children.toArray(children).flatMap((child) =>
    isValidElement<{ children?: ReactNode }>(child) && child.type === Fragment
      ? flattenChildren(child.props.children)
      : [child],
  )
}
