import { ImageCropper as Base, type ImageCropperProps } from 'pellory'

import { useTranslation } from '@/i18n/use-translation'

import type { Translated } from './translated'

export function ImageCropper(props: Translated<ImageCropperProps>) {
  const { t } = useTranslation()
  const words = {
    remove: t('PetProfiles.imageUploader.Remove'),
    uploadImage: t('PetProfiles.imageUploader.uploadImage'),
  }
  return <Base translationStrings={words} {...props} />
}
