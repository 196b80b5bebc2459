import { useRef, useState } from 'react'

import type { Queue } from '@/store/queue'

import { useLatest } from './use-latest'

/**
 * Saves what is chosen, one choice after the other, so that the server keeps the last one, whatever answer is late.
 * A choice that was replaced before its turn isn't sent. `state` tells of the last one; `choose` gives its answer,
 * or nothing when another choice has replaced it. `whenSaved` waits for it, and tells whether the server has it.
 */
export const useSaveLatest = <Choice, Answer extends { error?: unknown }>(
  save: (choice: Choice) => Promise<Answer>,
  inTurn: Queue,
) => {
  const begin = useLatest()
  const [state, setState] = useState<'saving' | 'saved' | 'failed'>()
  const isSaved = useRef(false)
  const choose = async (choice: Choice) => {
    const isLatest = begin()
    setState('saving')
    isSaved.current = false
    const answer = await inTurn(() => (isLatest() ? save(choice) : undefined))
    if (!answer || !isLatest()) return undefined
    isSaved.current = !answer.error
    setState(answer.error ? 'failed' : 'saved')
    return answer
  }
  const whenSaved = () => inTurn(() => isSaved.current)
  return { choose, state, whenSaved }
}
