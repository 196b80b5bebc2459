import type { ReactNode } from 'react'

/** A phone tells by itself which screen is in front. */
export const Page = ({ children }: { name: string; children: ReactNode }) => children

export const SkipLink = () => null
