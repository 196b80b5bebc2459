/** A busy button is switched off. */
export const isOffWhileBusy = true
export const BusyMark = () => null
