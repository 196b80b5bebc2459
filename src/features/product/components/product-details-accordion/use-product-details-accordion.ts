/*
 * Pairs a product's sections with the one that is open. At most one is open at a time, starting
 * with the offer terms; choosing the open section again closes it.
 */
import { useState } from 'react'

import type { BaseProduct } from '@/api/contract/product'

import { accordionSectionsOf, type ProductDetailsAccordionSection } from './section-kinds'

export const useProductDetailsAccordion = ({ productType }: BaseProduct) => {
  const [selectedItem, setSelectedItem] = useState<ProductDetailsAccordionSection | null>(
    'OFFER_TERMS_AND_CONDITIONS',
  )
  return {
    accordionSections: accordionSectionsOf(productType),
    selectedItem,
    toggleOrSelectItem: (section: ProductDetailsAccordionSection) =>
      setSelectedItem(section === selectedItem ? null : section),
  }
}
