import { defineRouter } from '../core/router.mts'

/** An outside service, which knows neither the app's customers nor its keys. */
export default defineRouter((app) => {
  app.get('/web/reviews/api/20/reviews/summary/service', (request) => ({
    rating: { rating: 4.7, max: 5, service: { count: 12845 } },
    merchant: { review_url: `${request.protocol}://${request.host}/web/reviews/petplan` },
  }))
})
