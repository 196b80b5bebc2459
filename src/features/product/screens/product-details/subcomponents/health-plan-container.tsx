import type { BaseProduct } from '@/api/contract/product'
import { colours, columnOf, DeliveryOptions } from '@/components/design-system'
import { ProductDescription } from '@/features/product/components/product-description/product-description'
import { ProductPrices } from '@/features/product/components/product-prices/product-prices'
import { useTranslation } from '@/i18n/use-translation'

import { useMakeCalloutsList } from '../hooks/use-make-callouts-list'
import { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { HealthPlanPurchaseBlock } from './health-plan-purchase-block'
import { ProductHeading } from './product-heading'
import { ProductImagery } from './product-imagery'
import { ProductScroll } from './product-scroll'

/** The page of a treatment that is sold only as a monthly plan for one pet. */
export function HealthPlanContainer({ product }: { product: BaseProduct }) {
  const { t } = useTranslation()
  const page = useProductDetailsContainer(product)
  const { calloutsList } = useMakeCalloutsList(
    page.isOutOfStock,
    product.callouts,
    page.selectedVariant?.callouts,
  )
  const isQuerying = page.productStockStatus === 'Querying'
  return (
    <ProductScroll
      scrollRef={page.scrollRef}
      testID="health-plan-details-loaded-data"
      picture={
        <ProductImagery
          key={page.galleryKey}
          images={product.imageUrls}
          defaultIndex={page.imageIndex}
          onIndexChange={page.handleImageChange}
          onImagePress={() => page.handleImagePress(product.imageUrls)}
        />
      }
      heading={
        <>
          <ProductHeading callouts={calloutsList} name={page.displayName} brand={product.brand[0]} />
          <ProductPrices
            prices={page.prices}
            pricesPerUom={page.pricesPerUom}
            bgColor={colours.health.base.value}
            promotionLabel={t('HealthPlan.ProductDetails.healthPlan')}
            promotionDescription={t('HealthPlan.ProductDetails.freeDelivery')}
          />
        </>
      }
      choices={<HealthPlanPurchaseBlock page={page} />}
    >
      {page.showDeliveryOptions ? (
        <DeliveryOptions
          isHealthPlan
          availableForClickAndCollect={isQuerying || page.collectionAvailable}
          availableForHomeDelivery={isQuerying || page.homeDeliveryAvailable}
          collectionError={Boolean(page.unifiedStockQueryError)}
          homeDeliveryError={Boolean(page.stockLevelQueryError)}
          onCheckStockPress={page.handleCheckStockPress}
          containerStyle={[columnOf('page'), { paddingTop: 32 }]}
        />
      ) : null}
      <ProductDescription productData={product} selectedVariantId={page.selectedVariantId} />
    </ProductScroll>
  )
}
