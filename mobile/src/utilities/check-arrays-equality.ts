/** Whether both lists hold the same elements in the same order. */
export const checkArraysEquality = (a: readonly unknown[], b: readonly unknown[]): boolean =>
  a.length === b.length && a.every((element, index) => element === b[index])
