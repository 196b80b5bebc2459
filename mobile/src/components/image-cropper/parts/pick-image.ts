import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker'

import type { PickedImage } from '../types'
import { noneChosen, side } from './picture'

/** Lets the person choose a picture from the library. Fails when they cancel. */
export async function chooseImage() {
  const result = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
    shape: 'oval',
    quality: 1,
  })
  const chosen = result.assets?.[0]
  if (!chosen) throw noneChosen()
  return chosen
}

/** Cuts a square out of the middle of a picture, if it isn't one. */
export async function cutImage({ uri, width, height }: ImagePickerAsset): Promise<PickedImage> {
  const edge = Math.min(width, height)
  const square = await ImageManipulator.manipulate(uri)
    .crop({
      originX: Math.floor((width - edge) / 2),
      originY: Math.floor((height - edge) / 2),
      width: edge,
      height: edge,
    })
    .resize({ width: side, height: side })
    .renderAsync()
  const saved = await square.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true })
  return { path: saved.uri, data: saved.base64 ?? '', width: side, height: side, mime: 'image/jpeg' }
}
