import type { BasketLine } from '@/api/contract/basket'

export type OrderLinesProps = { orderItems: BasketLine[]; orderType: string }

const typeOf = ({ productSubscriptionResponse: purchase }: BasketLine) => purchase?.subscriptionType

/** The lines by how they were bought. */
export const groupLines = ({ orderItems, orderType }: OrderLinesProps) => {
  const isOrderOnRepeat = orderType === 'Subscription'
  const repeated = orderItems.filter((line) => isOrderOnRepeat || line.productSubscriptionResponse)
  const others = repeated.filter((line) => typeOf(line) !== 'HealthPlan')
  return {
    oneTime: orderItems.filter((line) => !repeated.includes(line)),
    healthPlan: repeated.filter((line) => typeOf(line) === 'HealthPlan'),
    /** Everything else on repeat. */
    repeat: others,
    /** Those of them that a summary shows. */
    tidewell: others.filter((line) => isOrderOnRepeat || typeOf(line) === 'Tidewell'),
  }
}
