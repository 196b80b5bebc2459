import { ScrollView, StyleSheet } from 'react-native'

import type { BaseProduct } from '@/api/contract/product'
import { colours, DeliveryOptions, View } from '@/components/design-system'
import { ProductDescription } from '@/features/product/components/product-description/product-description'

import { useProductDetailsContainer } from '../hooks/use-product-details-container'
import { ProductError } from './product-error'
import { ProductHeading } from './product-heading'
import { ProductImagery } from './product-imagery'
import { ProductPricing } from './product-pricing'
import { PurchaseBlock } from './purchase-block'

/** The page of a product that is bought once or on repeat. */
export function ProductDetailsContainer({ product }: { product: BaseProduct }) {
  const page = useProductDetailsContainer(product)
  return (
    <ScrollView
      ref={page.scrollRef}
      nestedScrollEnabled
      contentContainerStyle={{ flexGrow: 1 }}
      style={{ backgroundColor: colours.neutral.white.value }}
    >
      {page.error ? <ProductError displayName={page.displayName} /> : null}
      <View testID="product-details-loaded-data" style={styles.column}>
        <View height={300} center>
          <ProductImagery
            images={page.displayImageUrls}
            defaultIndex={page.imageIndex}
            onIndexChange={page.handleImageChange}
            onImagePress={() => page.handleImagePress()}
          />
        </View>
        <View padding="md" style={{ gap: 16 }}>
          <ProductHeading
            callouts={page.calloutsList}
            name={page.displayName}
            brand={product.brand[0]}
            promotionDescriptions={page.promotionDescriptions}
          />
          <ProductPricing page={page} />
        </View>
        <PurchaseBlock page={page} />
        {page.showDeliveryOptions ? (
          <DeliveryOptions
            availableForClickAndCollect={page.collectAvailableAndBuyable}
            availableForHomeDelivery={page.deliveryAvailableAndBuyable}
            collectionError={Boolean(page.unifiedStockQueryError)}
            homeDeliveryError={Boolean(page.stockLevelQueryError)}
            isTidewell={page.purchaseFrequency === 'tidewell'}
            onCheckStockPress={page.handleCheckStockPress}
            containerStyle={{ paddingTop: 32 }}
          />
        ) : null}
        <ProductDescription productData={product} selectedVariantId={page.selectedVariantId} />
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: 720, alignSelf: 'center' } })
