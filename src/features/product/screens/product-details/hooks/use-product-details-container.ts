import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'

import type { BaseProduct } from '@/api/contract/product'
import { useAddToBasketMutation } from '@/features/basket/basket-api'
import { useProductStock } from '@/features/product/components/use-product-stock'
import { type ShopStackParams, ShopStackRoutes } from '@/navigation/routes'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { useMakeCalloutsList } from './use-make-callouts-list'
import { usePageScroll } from './use-page-scroll'
import { usePurchaseType } from './use-purchase-type'

const quantityOptions = Array.from({ length: 99 }, (_, index) => ({
  label: String(index + 1),
  value: index + 1,
}))

const showSheet = (id: string, payload: object) => {
  SheetManager.show(id, { payload }).catch(logErrorToAppInsights)
}

/** What the shopper has chosen on a product's page, and what can be done with it. */
export const useProductDetailsContainer = (product: BaseProduct) => {
  const navigation = useNavigation<NavigationProp<ShopStackParams>>()
  const [addToBasket, { isLoading: basketIsLoading, error }] = useAddToBasketMutation()

  const onlyVariantId = product.products.length === 1 ? (product.products[0]?.id ?? null) : null
  const [selectedVariantId, setSelectedVariantId] = useState(onlyVariantId)
  const [quantity, setQuantity] = useState(1)
  const [imageIndex, setImageIndex] = useState(0)
  const [galleryKey, setGalleryKey] = useState(0)
  const { scrollToTop, scrollToFrequency, holdPurchaseBlock, ...scroll } = usePageScroll()
  const isAdding = useRef(false)

  const selectedVariant = product.products.find(({ id }) => id === selectedVariantId)
  const purchase = usePurchaseType(selectedVariant, product.products)
  const stock = useProductStock(selectedVariant)

  const images = selectedVariant?.imageUrls
  const displayImageUrls = images?.length ? images : product.imageUrls
  const displayName = selectedVariant?.name ?? product.name
  const prices = selectedVariant?.price ?? product.price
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

  const onAddToBasketPress = async () => {
    const isRepeat = purchase.purchaseFrequency === 'tidewell'
    if (isRepeat && !purchase.selectedFrequency) {
      purchase.askForFrequency()
      scrollToFrequency()
      return
    }
    // A second press may come before the button has turned busy.
    if (!selectedVariant || isAdding.current) return
    isAdding.current = true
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
    isAdding.current = false
    if (data) showSheet('mini-basket-sheet', { basketItemId: data.basketItemId, selectedQuantity: quantity })
    else scrollToTop()
  }

  const handleCheckStockPress = (method: string) => {
    const price = selectedVariant?.price.base
    if (!selectedVariant || !price) return
    const payload = { products: [{ productId: selectedVariant.id, quantity: 1 }], price }
    if (method === 'clickAndCollect') showSheet('click-and-collect-check-availability-sheet', payload)
    else {
      showSheet('home-delivery-check-availability-sheet', {
        ...payload,
        isTidewell: purchase.purchaseFrequency === 'tidewell',
        isHealthPlan: selectedVariant.subscriptionOptions.type === 'HealthPlan',
      })
    }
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
      navigation.navigate(ShopStackRoutes.ImageViewer, { images: pressed, imageCarouselIndex: imageIndex }),
    handleCheckStockPress,
    onAddToBasketPress,
  }
}
