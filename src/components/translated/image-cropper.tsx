/*
 * Gives the library's image cropper its translated words and a picture for `zeroStateImageUrl`.
 */
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'
import { ImageCropper as Base, type ImageCropperProps } from 'pellory'

import type { Translated } from './translated'

export function ImageCropper(props: Translated<ImageCropperProps>) {
  const { t } = useTranslation()
  const words = {
    remove: t('PetProfiles.imageUploader.Remove'),
    uploadImage: t('PetProfiles.imageUploader.uploadImage'),
  }
  const zeroState = `${config.CDN_BASE_URL}images/dog-green.png`
  // Both are defaults: `props` come last, so a caller can replace either.
  return <Base translationStrings={words} zeroStateImageUrl={zeroState} {...props} />
}
