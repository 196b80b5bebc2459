/** The names of its lists. */
export type ListIn<Entry> = {
  [Name in keyof Entry]-?: NonNullable<Entry[Name]> extends readonly unknown[] ? Name : never
}[keyof Entry]

/** A record with its lists, which an answer may leave out where they are empty. By default it has them all. */
export type WithLists<Entry, Name extends ListIn<Entry> = ListIn<Entry>> = Entry & Required<Pick<Entry, Name>>
