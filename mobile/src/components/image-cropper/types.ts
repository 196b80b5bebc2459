/** What the picker returns for a cropped picture. */
export type PickedImage = {
  path: string
  /** The picture in Base64. */
  data: string
  width?: number
  height?: number
  mime?: string
}

export type ImageCropperProps = {
  /** Receives nothing when the picture is removed. */
  onChange: (image: PickedImage | undefined) => void
  /** Hears of a picture once it is chosen: it ends when `onChange` has it, and fails when it can't be read. */
  onPick?: ((picture: Promise<void>) => void) | undefined
  image?: { path?: string | undefined } | null | undefined
  defaultImage?: { content: string; name?: string | undefined } | null | undefined
  /** Shows the default picture smaller, in a circle. */
  isDefaultImageAvatar?: boolean | undefined
  onRemoveDefaultImagePress?: (() => void) | undefined
  /** An error named "AbortError" says that the person chose none. */
  onPickerError?: ((error: unknown) => void) | undefined
  translationStrings: { uploadImage: string; remove: string }
  /** The address of the picture shown while there is none. */
  zeroStateImageUrl?: string | undefined
}
