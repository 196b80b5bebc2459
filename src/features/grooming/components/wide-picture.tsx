import { Image } from '@/components/design-system'

import { groomingPicture } from './use-grooming'

const phone = { width: 358, height: 147 }

/** A picture as wide as its column. It is never lower than on a phone, and keeps its shape where there is more room. */
export const WidePicture = ({ file }: { file: string }) => (
  <Image
    source={{ uri: groomingPicture(file) }}
    style={{
      width: '100%',
      minHeight: phone.height,
      aspectRatio: phone.width / phone.height,
      borderRadius: 8,
    }}
  />
)
