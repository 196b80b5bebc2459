/*
 * Shows a circle of 65 with an icon inside, which comes out 65 / 3, about 21.7, wide and high.
 */
import { colours } from '../../tokens/colours'
import { IconWithBackground } from './icon-with-background'

export default [
  {
    name: 'icon',
    element: (
      <IconWithBackground
        size={65}
        name="DeliveryOutline"
        color={colours.brand.dark.value}
        bgColor={colours.flavours.beige.value}
      />
    ),
  },
]
