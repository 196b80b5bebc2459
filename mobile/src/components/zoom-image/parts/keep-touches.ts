/** On phones the gesture itself keeps its touches. */
export const keepTouches = (_box: unknown, _zoomed: boolean): (() => void) | undefined => undefined
