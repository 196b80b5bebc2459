/** The properties of a design-system component whose fixed words the app fills in. */
export type Translated<Props extends { translationStrings: unknown }> = Omit<Props, 'translationStrings'> &
  Partial<Pick<Props, 'translationStrings'>>
