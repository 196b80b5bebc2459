import { createAction } from '@reduxjs/toolkit'

/** Sent when a finished order is left. The basket, the checkout and the search start anew in answer. */
export const completeOrder = createAction('completeOrder')
