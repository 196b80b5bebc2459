import type { ReactNode } from 'react'

/** What a layer lies over. In a browser the layer itself sees to that. */
export const Beneath = ({ children }: { isCovered: boolean; children: ReactNode }) => children
