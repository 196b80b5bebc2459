import { createQueue } from '@/store/queue'

/** What is chosen of a delivery is saved in the order of the presses, whichever part of the screen it belongs to. */
export const queueDeliverySave = createQueue()
