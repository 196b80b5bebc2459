export type AddPassResult = { status: string }

const listeners = new Set<(result: AddPassResult) => void>()

/** Calls back with what became of a pass that was handed to the phone's wallet. Returns how to end that. */
export const addPassResultListener = (listener: (result: AddPassResult) => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** A phone build's wallet module reports here; a browser has no wallet. */
export const reportAddPassResult = (result: AddPassResult) => {
  for (const listener of listeners) listener(result)
}
