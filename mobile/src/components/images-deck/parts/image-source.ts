export type DeckEntry = {
  id: string
  name: string
  imageUri?: string
  /** The picture's bytes as Base64 text; `imageName` tells its type. */
  imageBlob?: string
  imageName?: string
}

/** The address of an entry's picture, if it has one. */
export function imageSource({ imageUri, imageBlob, imageName = '' }: DeckEntry) {
  if (imageBlob?.trim()) return `data:image/${imageName.split('.').pop() ?? ''};base64,${imageBlob}`
  return imageUri?.trim() ? imageUri : undefined
}
