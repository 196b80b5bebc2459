/** On a phone, a press takes the focus from no field. */
export const useSteady = <Value>(value: Value) => value
