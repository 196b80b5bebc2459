export type ActionMenuProps = {
  title: string
  options: string[]
  cancelButtonIndex: number
  /** 0 means cancel, n the n-th option. */
  onPress: (index: number) => void
}
