import { Held } from '../../example-tools/held'
import { PriceRangeSlider } from './price-range-slider'
import type { PriceRange } from './types'

export default [
  {
    name: 'choosing',
    element: (
      <Held<PriceRange> start={[20, 80]}>
        {(range, change) => (
          <PriceRangeSlider values={range} min={0} max={120} increment={5} onChange={change} />
        )}
      </Held>
    ),
  },
]
