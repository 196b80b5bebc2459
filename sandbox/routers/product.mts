/*
 * Serves product pages, the free-delivery offers and product pictures. A page or picture that
 * can't be found is refused, while the offers are one fixed list for every request. The public
 * image route draws nothing itself: it finds the product by number and redirects to the picture
 * route.
 */
import type { FreeDeliveryOption } from '../../src/api/contract/product.ts'
import { drawPicture } from '../catalogue/pictures.mts'
import { productPage } from '../catalogue/product-page.mts'
import { findProduct } from '../catalogue/products.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { sendPicture } from '../pictures/send-picture.mts'

const freeDelivery: FreeDeliveryOption[] = [
  {
    deliveryMethod: 'ClickAndCollect',
    purchaseTypes: ['OneTime', 'Tidewell'],
    deliveryDetails: { displayText: 'Always {{free}} to collect from your store' },
  },
  {
    deliveryMethod: 'HomeDelivery',
    purchaseTypes: ['OneTime'],
    deliveryDetails: { displayText: '{{Free}} on orders over {{£45}}' },
  },
  {
    deliveryMethod: 'HomeDelivery',
    purchaseTypes: ['Tidewell'],
    deliveryDetails: { displayText: '{{Free}} on tidewell orders over {{£25}}' },
  },
  {
    deliveryMethod: 'HomeDelivery',
    purchaseTypes: ['HealthPlan'],
    deliveryDetails: { displayText: 'Delivery is {{free}} with all health plans' },
  },
]

export default defineRouter((app) => {
  app.get<{ Params: { id: string } }>('/api/v1/product/:id', (request) => {
    const product = findProduct(request.params.id)
    if (!product) throw notFound('The product')
    // The id from the request comes after the spread, so it wins over any baseProductId in the
    // page.
    return { ...productPage(request, product), baseProductId: request.params.id }
  })
  app.get('/api/v1/delivery-options/free-delivery', () => freeDelivery)
  // parseInt stops at the first character that isn't a digit, so 7101_2.jpg looks up 7101P. If no
  // product is found, the redirect goes to /cdn/products/.png.
  app.get<{ Params: { name: string } }>('/cdn/public/images/products/:name', (request, reply) =>
    reply.redirect(
      `/cdn/products/${findProduct(`${Number.parseInt(request.params.name, 10)}P`)?.id ?? ''}.png`,
    ),
  )
  app.get<{ Params: { name: string } }>('/cdn/products/:name', (request, reply) => {
    const picture = drawPicture(request.params.name.replace(/\.\w+$/, ''))
    if (!picture) throw notFound('The picture')
    return sendPicture(reply.header('cache-control', 'public, max-age=86400'), request.params.name, picture)
  })
})
