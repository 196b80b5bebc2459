import type { ReactNode } from 'react'

export type OutsidePressProps = { children: ReactNode; onOutsidePress: () => void }
