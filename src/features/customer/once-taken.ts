import { records } from '@/api/logger'
import type { AppDispatch, RootState } from '@/app/store'
import type { events } from '@/telemetry/events'

import { selectCustomerId } from './customer-slice'

type Started = { dispatch: AppDispatch; getState: () => unknown; queryFulfilled: PromiseLike<unknown> }

/**
 * For an endpoint's `onQueryStarted`: writes a change into what is held here of the customer as soon as the server has
 * taken it. Reading that anew may fail, and the next change would begin from the old. Its start is recorded as `event`.
 */
export const onceTaken =
  <Argument>(
    write: (argument: Argument, customerId: string, dispatch: AppDispatch) => unknown,
    event?: keyof typeof events,
  ) =>
  async (argument: Argument, { dispatch, getState, queryFulfilled }: Started) => {
    if (event) void records(event)(undefined, { queryFulfilled })
    const customerId = selectCustomerId(getState() as RootState)
    const isTaken = await queryFulfilled.then(
      () => true,
      () => false,
    )
    if (isTaken && customerId) write(argument, customerId, dispatch)
  }
