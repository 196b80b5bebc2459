/*
 * Shows the card with a picture, both texts and a background colour, each of which may be left
 * out.
 */
import { dog } from '../../example-tools/picture'
import { colours } from '../../tokens/colours'
import { ImageCard } from './image-card'

export default [
  {
    name: 'feature',
    element: (
      <ImageCard
        imageUrl={dog}
        title="Grain free"
        description="Gentle on sensitive stomachs"
        backgroundColor={colours.flavours['off-white'].value}
      />
    ),
  },
]
