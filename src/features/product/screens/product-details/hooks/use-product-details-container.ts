import { useState } from 'react'

import type { BaseProduct } from '@/api/contract/product'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useAddToBasketMutation } from '@/features/basket/basket-api'
import { useProductStock } from '@/features/product/components/use-product-stock'
import { useOpen } from '@/navigation/open'
import { openSheet } from '@/navigation/ways-out'

import { useMakeCalloutsList } from './use-make-callouts-list'
import { usePageScroll } from './use-page-scroll'
import { usePurchaseType } from './use-purchase-type'

const quantityOptions = Array.from({ length: 99 }, (_, index) => ({
  label: String(index + 1),
  value: index + 1,
}))

/** What the shopper has chosen on a product's page, and what can be done with it. */
export const useProductDetailsContainer = (product: BaseProduct) => {
  const open = useOpen()
  const [addToBasket, { isLoading: basketIsLoading, error }] = useAddToBasketMutation()

  const onlyVariantId = product.products.length === 1 ? (product.products[0]?.id ?? null) : null
  const [selectedVariantId, setSelectedVariantId] = useState(onlyVariantId)
  const [quantity, setQuantity] = useState(1)
  const [imageIndex, setImageIndex] = useState(0)
  const [galleryKey, setGalleryKey] = useState(0)
  const { scrollToTop, scrollToFrequency, holdPurchaseBlock, ...scroll } = usePageScroll()

  const selectedVariant = product.products.find(({ id }) => id === selectedVariantId)
  const purchase = usePurchaseType(selectedVariant, product.products)
  const stock = useProductStock(selectedVariant)

  const images = selectedVariant?.imageUrls
  const displayImageUrls = images?.length ? images : product.imageUrls
  const displayName = selectedVariant?.name ?? product.name
  // Without a price there is nothing to buy.
  const prices = selectedVariant?.price ?? product.price ?? { base: null }
  const stockIsOut = stock.productStockStatus === 'OutOfStock'
  const isOutOfStock = stockIsOut || product.products.every(({ isInStock }) => !isInStock)
  const isQuerying = stock.productStockStatus === 'Querying'
  const isBuyable = selectedVariant?.isBuyable !== false
  const { calloutsList } = useMakeCalloutsList(
    isOutOfStock,
    product.callouts,
    selectedVariant?.callouts,
    stockIsOut,
  )

  const [add] = useOneAtATime(async () => {
    const isRepeat = purchase.purchaseFrequency === 'tidewell'
    if (isRepeat && !purchase.selectedFrequency) {
      purchase.askForFrequency()
      scrollToFrequency()
      return
    }
    if (!selectedVariant) return
    const { data } = await addToBasket({
      baseProductId: product.baseProductId,
      productId: selectedVariant.id,
      quantity,
      ...(isRepeat && {
        frequency: purchase.selectedFrequency,
        frequencyType: selectedVariant.subscriptionOptions.frequencyType ?? undefined,
        subscriptionType: 'Tidewell',
      }),
    })
    if (!data) {
      scrollToTop()
      return
    }
    const payload = { basketItemId: data.basketItemId, selectedQuantity: quantity }
    openSheet('mini-basket-sheet', { payload })
  })

  const handleCheckStockPress = (method: string) => {
    const price = selectedVariant?.price.base
    if (!selectedVariant || !price) return
    const payload = { products: [{ productId: selectedVariant.id, quantity: 1 }], price }
    if (method === 'clickAndCollect') {
      openSheet('click-and-collect-check-availability-sheet', { payload })
      return
    }
    const isTidewell = purchase.purchaseFrequency === 'tidewell'
    const isHealthPlan = selectedVariant.subscriptionOptions.type === 'HealthPlan'
    const plans = { isTidewell, isHealthPlan }
    openSheet('home-delivery-check-availability-sheet', { payload: { ...payload, ...plans } })
  }

  return {
    ...purchase,
    ...stock,
    productData: product,
    selectedVariant,
    selectedVariantId,
    quantity,
    imageIndex,
    /** Changes when the gallery goes back to its first picture. */
    galleryKey,
    displayName,
    displayImageUrls,
    prices,
    pricesPerUom: selectedVariant ? selectedVariant.pricePerUom : product.pricePerUom,
    promotionDescriptions: (selectedVariant ?? product).promotionDescriptions,
    calloutsList,
    isOutOfStock,
    unavailableToBuy:
      prices.base === null ||
      selectedVariant?.subscriptionOptions.availability === 'SubscriptionOnly' ||
      !isBuyable,
    showDeliveryOptions:
      typeof (selectedVariant?.availableForClickAndCollect ?? selectedVariant?.availableForHomeDelivery) ===
      'boolean',
    collectAvailableAndBuyable: isQuerying || (stock.collectionAvailable && isBuyable),
    deliveryAvailableAndBuyable: isQuerying || (stock.homeDeliveryAvailable && isBuyable),
    basketIsLoading,
    error,
    ...scroll,
    quantitySelectorProps: { quantity, quantityOptions, handleQuantityChange: setQuantity },
    handleSelectedVariantChange: (id: string | null) => {
      holdPurchaseBlock()
      setSelectedVariantId(id)
      if (!imageIndex) return
      setImageIndex(0)
      setGalleryKey(galleryKey + 1)
    },
    handleImageChange: setImageIndex,
    handleImagePress: (pressed = displayImageUrls) =>
      open('ImageViewer', { images: pressed, imageCarouselIndex: imageIndex }),
    handleCheckStockPress,
    onAddToBasketPress: add,
  }
}
