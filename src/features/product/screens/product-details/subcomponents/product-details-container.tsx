import { useDeferredValue } from 'react'

import type { BaseProduct } from '@/api/contract/product'
import { columnOf, DeliveryOptions } from '@/components/design-system'
import { ProductDescription } from '@/features/product/components/product-description/product-description'

import { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { useVariantPictures } from '../hooks/use-variant-pictures'
import { ProductError } from './product-error'
import { ProductHeading } from './product-heading'
import { ProductImagery } from './product-imagery'
import { ProductPricing } from './product-pricing'
import { ProductScroll } from './product-scroll'
import { PurchaseBlock } from './purchase-block'

/** The page of a product that is bought once or on repeat. */
export function ProductDetailsContainer({ product }: { product: BaseProduct }) {
  const page = useProductDetailsContainer(product)
  const { handleImagePress } = page
  useVariantPictures(product)
  // They lie further down: a choice is shown first, and they follow it.
  const deliveryOptions = useDeferredValue(
    page.showDeliveryOptions ? (
      <DeliveryOptions
        availableForClickAndCollect={page.collectAvailableAndBuyable}
        availableForHomeDelivery={page.deliveryAvailableAndBuyable}
        collectionError={Boolean(page.unifiedStockQueryError)}
        homeDeliveryError={Boolean(page.stockLevelQueryError)}
        isTidewell={page.purchaseFrequency === 'tidewell'}
        onCheckStockPress={page.handleCheckStockPress}
        containerStyle={[columnOf('page'), { paddingTop: 32 }]}
      />
    ) : null,
  )
  return (
    <ProductScroll
      scrollRef={page.scrollRef}
      testID="product-details-loaded-data"
      top={page.error ? <ProductError displayName={page.displayName} /> : null}
      picture={
        <ProductImagery
          key={page.galleryKey}
          images={page.displayImageUrls}
          defaultIndex={page.imageIndex}
          onIndexChange={page.handleImageChange}
          onImagePress={() => handleImagePress()}
        />
      }
      heading={
        <>
          <ProductHeading
            callouts={page.calloutsList}
            name={page.displayName}
            brand={product.brand[0]}
            promotionDescriptions={page.promotionDescriptions}
          />
          <ProductPricing page={page} />
        </>
      }
      choices={<PurchaseBlock page={page} />}
    >
      {deliveryOptions}
      <ProductDescription productData={product} selectedVariantId={page.selectedVariantId} />
    </ProductScroll>
  )
}
