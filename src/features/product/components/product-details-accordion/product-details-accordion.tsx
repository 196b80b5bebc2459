import type { StyleProp, ViewStyle } from 'react-native'

import type { BaseProduct } from '@/api/contract/product'
import { colours, ExpandableScreenSection, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { sectionContent } from './section-content'
import { titleKeys } from './section-kinds'
import { useProductDetailsAccordion } from './use-product-details-accordion'

type ProductDetailsAccordionProps = { productData: BaseProduct; containerStyle?: StyleProp<ViewStyle> }

/** The details of a product by subject, one open at a time. A subject without content isn't there. */
export function ProductDetailsAccordion({ productData, containerStyle }: ProductDetailsAccordionProps) {
  const { t } = useTranslation()
  const { accordionSections, selectedItem, toggleOrSelectItem } = useProductDetailsAccordion(productData)
  return (
    <View testID="product-details-accordions" style={containerStyle}>
      {accordionSections.map((section) => {
        const content = sectionContent[section](productData)
        const title = t(titleKeys[section])
        return content ? (
          <View key={section} paddingHorizontal="lg">
            <ExpandableScreenSection
              label={title}
              expandedIndicator="plus-minus"
              headerPlusMinusIconColour={colours.brand.base.value}
              selected={section === selectedItem}
              onPress={() => toggleOrSelectItem(section)}
              testID={`expandable-screen-section-${title}`}
              headerStyles={{ borderBottomWidth: 1, borderBottomColor: colours.neutral.smoke.value }}
            >
              {content}
            </ExpandableScreenSection>
          </View>
        ) : null
      })}
    </View>
  )
}
