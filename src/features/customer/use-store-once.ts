import { useRef } from 'react'

/** Stores what was typed in, once however often a later step fails, and gives the id that it got. */
export const useStoreOnce = <Values>(add: (values: Values) => Promise<{ data?: { id: string } }>) => {
  const stored = useRef<{ id: string; entered: string }>(undefined)
  return async (values: Values) => {
    const entered = JSON.stringify(values)
    if (stored.current?.entered !== entered) {
      const { data } = await add(values)
      stored.current = data && { id: data.id, entered }
    }
    return stored.current?.id
  }
}
