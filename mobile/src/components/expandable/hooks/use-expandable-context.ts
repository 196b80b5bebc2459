import { createContext, use } from 'react'

export const ExpandableContext = createContext<{ expanded: boolean }>({ expanded: false })

/** The state of the enclosing `Expandable`. */
export const useExpandableContext = () => use(ExpandableContext)
