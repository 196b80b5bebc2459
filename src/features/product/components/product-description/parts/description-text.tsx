import type { BaseProduct } from '@/api/contract/product'
import { colours, Stack, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { ProductLink } from '@/features/product/components/product-link/product-link'
import { ILinkType } from '@/features/product/types'
import { useTranslation } from '@/i18n/use-translation'

import { LabelledText } from './labelled-text'

export type DescriptionFields = Pick<
  BaseProduct,
  | 'aboutTheProduct'
  | 'featuresAndBenefits'
  | 'importantInformation'
  | 'suitableFor'
  | 'notSuitableFor'
  | 'recommendedFor'
  | 'notRecommendedFor'
  | 'dimensions'
  | 'links'
> & {
  /** The product code to show. */
  id: string
}

const spokenSuitability = ['suitableFor', 'notSuitableFor'] as const
const suitability = [
  'importantInformation',
  ...spokenSuitability,
  'recommendedFor',
  'notRecommendedFor',
] as const

/** The whole long description. */
export function DescriptionText({ id, links, ...product }: DescriptionFields) {
  const { t } = useTranslation()
  const linkOf = (wanted: ILinkType) => {
    const link = links?.find(({ type }) => type === wanted)
    return link ? <ProductLink link={link} /> : null
  }
  const { aboutTheProduct, featuresAndBenefits, dimensions } = product
  return (
    // A gap is as high as a line, so that the short description always ends between two lines.
    <Stack spacing="xxl" paddingVertical="xxs">
      {aboutTheProduct ? (
        <View accessibilityLabel={t('ProductDetails.a11y.aboutTheProduct')} role="group">
          <HTMLText text={aboutTheProduct} />
        </View>
      ) : null}
      {featuresAndBenefits?.length ? (
        <View role="group" accessibilityLabel={t('ProductDetails.a11y.featuresAndBenefits')}>
          <Text regular>{t('ProductDetails.features')}</Text>
          <View testID="product-show-more-section-features">
            {featuresAndBenefits.map((feature) => (
              <View key={feature} row testID="features" maxWidth="100%">
                <Text style={{ fontSize: 7 }}>{'●  '}</Text>
                <View flex>
                  <HTMLText text={feature} />
                </View>
              </View>
            ))}
          </View>
        </View>
      ) : null}
      {linkOf(ILinkType.FeatureAndBenefits)}
      {product.suitableFor || product.notSuitableFor ? (
        <Stack spacing="xl" bgColor={colours.flavours['off-white'].value}>
          {suitability.map((field) => {
            const spoken = spokenSuitability.find((name) => name === field)
            return product[field] ? (
              <LabelledText
                key={field}
                label={t(`ProductDetails.${field}`)}
                text={product[field]}
                accessibilityLabel={spoken && t(`ProductDetails.a11y.${spoken}`)}
              />
            ) : null
          })}
        </Stack>
      ) : null}
      {dimensions?.length ? (
        <View role="group" accessibilityLabel={t('ProductDetails.a11y.productDimensions')}>
          <Text regular>{[`${t('ProductDetails.dimensions')}:`, ...dimensions].join('\n')}</Text>
        </View>
      ) : null}
      <View role="group" accessibilityLabel={t('ProductDetails.a11y.productId')}>
        <Text regular testID="product-show-more-section-product-code">
          {`${t('ProductDetails.productCode')} ${id}`}
        </Text>
      </View>
      {linkOf(ILinkType.AboutTheProduct)}
    </Stack>
  )
}
