/*
 * Turns held plans into the records that the app shows: the subscription, the details of its next
 * order, and health plans grouped by pet. Each record is computed afresh from the plan, the
 * catalogue and the customer's account. Both record builders take the same path: asItem prices
 * each line, costOf adds those up with delivery, and placeOf says where it all goes. Sums stay
 * unrounded until the record is built. Only skipNext changes a plan.
 */
import type { FastifyRequest } from 'fastify'

import type {
  HealthPlanSubscriptions,
  Subscription,
  SubscriptionItem,
  UpcomingOrderDetails,
} from '../../src/api/contract/subscriptions.ts'
import { picturesOf } from '../catalogue/pictures.mts'
import { intervalsOf, pounds, repeatPrice } from '../catalogue/prices.mts'
import { findVariant } from '../catalogue/products.mts'
import { findCentre } from '../catalogue/stores.mts'
import { cdnOf } from '../content/cdn.mts'
import { accounts } from './customers.mts'
import { plansOf, type HeldPlan, type PlanLine } from './plans.mts'

const dayIn = (days: number) => new Date(Date.now() + days * 86_400_000)

/** An interval in days, near enough to plan by. */
const daysOf = ({ frequency, frequencyType }: PlanLine) => frequency * (frequencyType === 'Months' ? 30 : 7)

/**
 * Returns a list so that a line whose product isn't found gives none and drops out under flatMap.
 * The three dates come from nextIn: at 12 days, for a line of every 6 weeks, it arrives in 12, is
 * triggered in 9 and, if skipped, arrives in 12 + 42 = 54 days. Without nextIn they are left out.
 */
const asItem = (request: FastifyRequest, plan: HeldPlan, line: PlanLine): SubscriptionItem[] => {
  const found = findVariant(line.productId)
  if (!found) return []
  const { product, variant } = found
  // A missing price becomes the text 0.00; amountOf turns such texts back into numbers.
  const price = (pence: number | null) => pounds(pence ?? 0).toFixed(2)
  const { frequencies, frequencyType } = intervalsOf(product)
  const image = line.pet && accounts(request)[plan.customerId]?.petImages[line.pet.id]
  return [
    {
      subscriptionItemId: line.id,
      productId: line.productId,
      baseProductId: product.id,
      productName: product.name,
      imageUrl: picturesOf(request, product)[0] ?? '',
      label: variant.label,
      quantity: line.quantity,
      frequency: line.frequency,
      frequencies,
      frequencyType,
      standardPrice: price(variant.pence),
      subscriptionPrice: price(repeatPrice(product, variant)),
      ...(plan.nextIn && {
        estimatedDeliveryDate: dayIn(plan.nextIn).toISOString(),
        nextTriggerDate: dayIn(plan.nextIn - 3).toISOString(),
        skipOrderDeliveryDate: dayIn(plan.nextIn + daysOf(line)).toISOString(),
      }),
      subscriptionType: plan.type,
      ...(line.pet && {
        petName: line.pet.name,
        petImage: { name: image?.name ?? '', content: image?.content ?? '' },
        petTypeImage: `${cdnOf(request)}images/dog-avatar.png`,
      }),
    },
  ]
}

/**
 * The item's prices are for one unit, so the quantity is multiplied in here.
 */
const amountOf = (items: SubscriptionItem[], price: 'standardPrice' | 'subscriptionPrice') =>
  items.reduce((sum, item) => sum + Number(item[price]) * item.quantity, 0)

/**
 * In pounds, and compared with the repeat total after the saving, not with the standard one.
 */
const freeFrom = 25

/**
 * An address id that is unset or no longer known falls back to the customer's first address.
 * Collected plans get no delivery address, and delivered ones get store details whose fields are
 * all null.
 */
const placeOf = (request: FastifyRequest, { storeId, addressId, customerId }: HeldPlan) => {
  const centre = storeId ? findCentre(storeId) : undefined
  const known = accounts(request)[customerId]?.customer.deliveryAddresses
  const address = known?.find(({ id }) => id === addressId) ?? known?.[0]
  return {
    deliveryMethod: storeId ? ('ClickAndCollect' as const) : ('HomeDelivery' as const),
    deliveryAddress:
      !storeId && address ? { ...address, addressId: address.id, deliveryAddressId: address.id } : null,
    storeDetails: {
      locationId: centre?.locationId ?? null,
      name: centre?.name ?? null,
      address: centre?.address ?? null,
      geolocation: centre?.geolocation ?? null,
      openingTimes: centre?.retail?.openingTimes ?? null,
    },
  }
}

const costOf = (plan: HeldPlan, items: SubscriptionItem[]) => {
  const subtotal = amountOf(items, 'standardPrice')
  const total = amountOf(items, 'subscriptionPrice')
  // A collected plan, a health plan or 25 pounds of goods goes free. A repeat total of 24.99 pays
  // 3.95 on top, which makes 28.94.
  const isFree = plan.storeId || plan.type === 'HealthPlan' || total >= freeFrom
  const deliveryCost = isFree ? 0 : 3.95
  return { subtotal, saving: subtotal - total, deliveryCost, total: total + deliveryCost }
}

/**
 * Sums of decimal prices can drift, as 0.1 + 0.2 does; this brings them back to whole pence.
 */
const rounded = (amount: number) => Math.round(amount * 100) / 100

export const asSubscription = (request: FastifyRequest, plan: HeldPlan): Subscription => {
  const items = plan.lines.flatMap((line) => asItem(request, plan, line))
  const { deliveryCost, total } = costOf(plan, items)
  const place = placeOf(request, plan)
  // Both undefined and 0 count as no next order here, and upcomingOrder is then null, as it is for
  // an inactive plan.
  const day = plan.nextIn && dayIn(plan.nextIn)
  return {
    subscriptionId: plan.id,
    subscriptionPlanId: plan.number,
    planType: plan.type,
    active: plan.isActive,
    items,
    ...place,
    paymentCardDetails: plan.card
      ? { ...plan.card, paymentCardId: plan.card.cardId, paymentCardProvider: plan.card.cardType }
      : null,
    paymentProvider: plan.provider,
    upcomingOrder:
      plan.isActive && day
        ? {
            deliveryDay: day.toLocaleDateString('en-GB', { weekday: 'long' }),
            deliveryDate: day.toLocaleDateString('en-GB', { day: 'numeric', month: 'long' }),
            itemImage: items[0]?.imageUrl ?? '',
            itemTotal: items.reduce((sum, { quantity }) => sum + quantity, 0),
            estimatedTotal: rounded(total),
            deliveryMethod: place.deliveryMethod,
            deliveryCost,
          }
        : null,
  }
}

/**
 * Unlike asSubscription, this gives an order even without nextIn, dated today, and whether or not
 * the plan is active.
 */
export const asUpcomingOrder = (request: FastifyRequest, plan: HeldPlan): UpcomingOrderDetails => {
  const items = plan.lines.flatMap((line) => asItem(request, plan, line))
  const { subtotal, saving, deliveryCost, total } = costOf(plan, items)
  return {
    subscriptionId: plan.id,
    planType: plan.type,
    paymentProvider: plan.provider,
    items,
    ...placeOf(request, plan),
    deliveryDate: dayIn(plan.nextIn ?? 0).toISOString(),
    orderQuantity: items.reduce((sum, { quantity }) => sum + quantity, 0),
    estimatedSubTotal: rounded(subtotal),
    discountTotal: rounded(saving),
    discounts:
      saving > 0
        ? [
            {
              code: 'TIDEWELL',
              discountDisplayText: plan.type === 'HealthPlan' ? 'Health plan' : 'tidewell',
              value: rounded(saving),
            },
          ]
        : [],
    deliveryCost,
    estimatedTotal: rounded(total),
  }
}

/** A delivery left out moves the next one on by the shortest interval. */
export const skipNext = (plan: HeldPlan) => {
  // With lines of every 6 and 12 weeks the shortest is 42 days, so 12 becomes 54. The plan needs
  // at least one line, as the minimum of none is Infinity.
  if (plan.nextIn) plan.nextIn += Math.min(...plan.lines.map(daysOf))
}

/** The health plans of a customer's pets, pet by pet. */
export const plansByPet = (request: FastifyRequest, customerId: string): HealthPlanSubscriptions => {
  // Plans that have ended stay in, since only the type is looked at.
  const own = plansOf(request, customerId).filter(({ type }) => type === 'HealthPlan')
  // Lines without a pet give nothing. The Set below names each pet once, and a plan that treats
  // two pets is listed under both.
  const petsOf = (plan: HeldPlan) => plan.lines.flatMap(({ pet }) => pet?.id ?? [])
  return {
    petSubscriptions: [...new Set(own.flatMap(petsOf))].map((globalPetId) => ({
      globalPetId,
      subscriptions: own
        .filter((plan) => petsOf(plan).includes(globalPetId))
        .map((plan) => asSubscription(request, plan)),
    })),
  }
}
