import type { EncodedImage } from '@/api/contract/customers'

/** A pet's photo as an address to draw it from. Its file's ending tells what kind of picture it is. */
export const photoAddress = (photo: Partial<EncodedImage> | null | undefined, kindOfUnnamed = 'png') =>
  photo?.content
    ? `data:image/${photo.name?.split('.').at(-1) ?? kindOfUnnamed};base64,${photo.content}`
    : undefined
