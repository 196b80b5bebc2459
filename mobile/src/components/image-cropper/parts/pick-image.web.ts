import type { PickedImage } from '../types'
import { noneChosen, side } from './picture'

/** Lets the person choose a picture among their files. Fails when they cancel. */
export const chooseImage = () =>
  new Promise<File>((resolve, reject) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.hidden = true
    const end = () => {
      input.remove()
      const file = input.files?.[0]
      if (file) resolve(file)
      else reject(noneChosen())
    }
    input.addEventListener('change', end)
    input.addEventListener('cancel', end)
    // Safari may forget a field that stands nowhere.
    document.body.append(input)
    input.click()
  })

/** Cuts a square out of the middle of a picture: a browser lets nobody do it by hand. */
export async function cutImage(file: File): Promise<PickedImage> {
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  try {
    await picture.decode()
    const canvas = document.createElement('canvas')
    canvas.width = side
    canvas.height = side
    const context = canvas.getContext('2d')
    if (!context) throw new Error('This browser draws no pictures')
    // What is transparent would become black.
    context.fillStyle = 'white'
    context.fillRect(0, 0, side, side)
    context.imageSmoothingQuality = 'high'
    const { naturalWidth: width, naturalHeight: height } = picture
    const edge = Math.min(width, height)
    context.drawImage(picture, (width - edge) / 2, (height - edge) / 2, edge, edge, 0, 0, side, side)
    const path = canvas.toDataURL('image/jpeg', 0.8)
    return { path, data: path.slice(path.indexOf(',') + 1), width: side, height: side, mime: 'image/jpeg' }
  } finally {
    URL.revokeObjectURL(picture.src)
  }
}
