import { analyticsService } from '@/platform/analytics'

import { getContentGroup, getMappedScreenName } from './screen-names'

type AnalyticsPurchase = {
  transaction_id: string
  value: number
  currency: string
  items: { item_id: string; item_variant: string; item_name: string }[]
}

export type AnalyticsSink = {
  logScreenView: (view: { screenName?: string }) => void
  logPurchase: (purchase: AnalyticsPurchase) => void
  logEvent: (event: { name: string; params: object }) => void
  setUserProperty: (property: { name: string; value: string }) => void
}

export class FirebaseSink implements AnalyticsSink {
  logScreenView({ screenName }: { screenName?: string }) {
    const name = getMappedScreenName(screenName)
    if (!name) return
    analyticsService.logScreenView({
      screen_name: name,
      screen_class: name,
      route: 'standard',
      content_group: getContentGroup(name),
    })
  }

  logPurchase(purchase: AnalyticsPurchase) {
    analyticsService.logEvent('purchase', purchase)
  }

  logEvent({ name, params }: { name: string; params: object }) {
    analyticsService.logEvent(name, params)
  }

  setUserProperty({ name, value }: { name: string; value: string }) {
    analyticsService.setUserProperty(name, value)
  }
}

/** Passes every record to each sink, in their order. */
export class AnalyticsHandler implements AnalyticsSink {
  constructor(private readonly sinks: AnalyticsSink[]) {}

  logScreenView(view: { screenName?: string }) {
    for (const sink of this.sinks) sink.logScreenView(view)
  }

  logPurchase(purchase: AnalyticsPurchase) {
    for (const sink of this.sinks) sink.logPurchase(purchase)
  }

  logEvent(event: { name: string; params: object }) {
    for (const sink of this.sinks) sink.logEvent(event)
  }

  setUserProperty(property: { name: string; value: string }) {
    for (const sink of this.sinks) sink.setUserProperty(property)
  }
}

export const analytics = new AnalyticsHandler([new FirebaseSink()])
