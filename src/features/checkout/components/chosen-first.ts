import type { CustomerAddress } from '@/api/contract/customers'

/** Only the first saved address shows at once, so that is where the chosen one stands. */
export const chosenFirst = (addresses: CustomerAddress[], chosenId: string | undefined) => [
  ...addresses.filter(({ id }) => id === chosenId),
  ...addresses.filter(({ id }) => id !== chosenId),
]
