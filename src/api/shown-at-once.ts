import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'

import type { AppDispatch, RootState } from '@/app/store'

type Change = { undo: () => void }
type Show = (change: ThunkAction<Change, RootState, unknown, UnknownAction>) => void
type Started = { dispatch: AppDispatch; queryFulfilled: PromiseLike<unknown> }

/**
 * For an endpoint's `onQueryStarted`: what is held here shows a change while that is still on its way, and as before
 * should it fail.
 */
export const shownAtOnce =
  <Argument>(write: (argument: Argument, show: Show) => void) =>
  async (argument: Argument, { dispatch, queryFulfilled }: Started) => {
    const changes: Change[] = []
    write(argument, (change) => changes.push(dispatch(change)))
    await queryFulfilled.then(undefined, () => changes.forEach(({ undo }) => undo()))
  }
