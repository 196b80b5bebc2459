import { createQueue } from '@/store/queue'

/**
 * Changes of the basket go one after the other, in the order in which the shopper made them. Side by side, an
 * older quantity could win, or a line be bought another way with a quantity that is out of date.
 */
export const queueBasketChange = createQueue()
