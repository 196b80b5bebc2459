import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { launchImageLibraryAsync } from 'expo-image-picker'

import type { PickedImage } from '../types'

const side = 1024

/** Lets the person choose a picture from the library and cuts it to a square. Fails when they cancel. */
export async function pickImage(): Promise<PickedImage> {
  const result = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
    shape: 'oval',
    quality: 1,
  })
  const picked = result.assets?.[0]
  if (!picked) throw Object.assign(new Error('User cancelled image selection'), { name: 'AbortError' })
  // A browser offers no crop of its own: the middle of the picture is taken.
  const edge = Math.min(picked.width, picked.height)
  const square = await ImageManipulator.manipulate(picked.uri)
    .crop({
      originX: Math.floor((picked.width - edge) / 2),
      originY: Math.floor((picked.height - edge) / 2),
      width: edge,
      height: edge,
    })
    .resize({ width: side, height: side })
    .renderAsync()
  const saved = await square.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true })
  return { path: saved.uri, data: saved.base64 ?? '', width: side, height: side, mime: 'image/jpeg' }
}
