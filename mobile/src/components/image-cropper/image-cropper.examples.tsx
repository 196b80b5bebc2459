/*
 * Shows the cropper before and after a picture is chosen. `Held` hands its child the current value
 * and a function to change it, which play the part of the owner's state.
 */
import { Held } from '../../example-tools/held'
import { picture } from '../../example-tools/picture'
import { ImageCropper } from './image-cropper'
import type { PickedImage } from './types'

const words = { uploadImage: 'Upload a photo', remove: 'Remove' }

/**
 * The second example starts with a `path`, which is what makes the cropper treat a picture as
 * chosen.
 */
export default [
  {
    name: 'nothing chosen yet',
    element: (
      <Held<PickedImage | undefined> start={undefined}>
        {(image, change) => (
          <ImageCropper
            image={image}
            onChange={change}
            translationStrings={words}
            zeroStateImageUrl={picture()}
          />
        )}
      </Held>
    ),
  },
  {
    name: 'chosen',
    element: (
      <Held<PickedImage | undefined> start={{ path: picture('#FFE3EC', '#B01E57'), data: '' }}>
        {(image, change) => <ImageCropper image={image} onChange={change} translationStrings={words} />}
      </Held>
    ),
  },
]
