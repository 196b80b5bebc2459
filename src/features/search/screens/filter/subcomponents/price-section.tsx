import type { SearchFacet } from '@/api/contract/search'
import type { WithLists } from '@/api/contract/with-lists'
import { PriceRangeSlider, type PriceRange } from '@/components/design-system'

type PriceSectionProps = {
  facet: WithLists<SearchFacet>
  /** The range that the shopper has moved to. */
  moved: PriceRange | undefined
  onChange: (range: PriceRange) => void
}

const defaultRange: PriceRange = [0, 1000]

export function PriceSection({ facet, moved, onChange }: PriceSectionProps) {
  const numberOf = (name: string) => {
    const number = Number.parseInt(facet.values.find((option) => option.name === name)?.value ?? '', 10)
    return Number.isNaN(number) ? undefined : number
  }
  const [from, to] = [numberOf('priceMin'), numberOf('priceMax')]
  const applied: PriceRange = from === undefined || to === undefined ? defaultRange : [from, to]
  return (
    <PriceRangeSlider
      min={numberOf('priceRangeStart') ?? 0}
      max={numberOf('priceRangeEnd') ?? 400}
      values={moved ?? applied}
      increment={facet.increment}
      inputsDisabled
      onChange={onChange}
    />
  )
}
