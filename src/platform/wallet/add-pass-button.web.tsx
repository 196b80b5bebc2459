import type { AddPassButtonProps } from './types'

export const AddPassButton = (_props: AddPassButtonProps) => null
