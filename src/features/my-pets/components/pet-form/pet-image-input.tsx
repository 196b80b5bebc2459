import { useMemo, useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'

import type { PetType } from '@/api/contract/customers'
import { ImageCropper, Stack, Text, useToast } from '@/components/design-system'
import type { PetFormValues, PetImageRecord } from '@/features/my-pets/pet-form-values'
import { useTranslation } from '@/i18n/use-translation'

type PetImageInputProps = {
  name: string
  petType: PetType | undefined
  onPick: (photo: Promise<void>) => void
  defaultPetImage?: PetImageRecord | undefined
  onRemoveDefaultImagePress?: (() => void) | undefined
}

/** A stored photo is shown but never becomes the form's value: only one that was picked here does. */
export function PetImageInput({
  name,
  petType,
  onPick,
  defaultPetImage,
  onRemoveDefaultImagePress,
}: PetImageInputProps) {
  const { t } = useTranslation()
  const toast = useToast()
  const { control } = useFormContext<PetFormValues>()
  const { field } = useController({ control, name: 'image' })
  const [isRemoved, setIsRemoved] = useState(false)
  const stored = isRemoved ? undefined : defaultPetImage?.content
  const isDrawing = /^https?:/.test(stored ?? '')
  // The cropper takes a new record for a new picture.
  const defaultImage = useMemo(
    () => (stored ? { content: isDrawing ? stored : `data:image/jpeg;base64,${stored}` } : undefined),
    [stored, isDrawing],
  )
  const tellFailure = (error: unknown) => {
    const isCancelled = error instanceof Error && error.name === 'AbortError'
    if (!isCancelled) toast.show({ message: t('Common.errors.generic'), variant: 'error' })
  }
  return (
    <Stack spacing="md" testID="upload-picture-step-screen">
      <Text>
        {t('PetProfiles.uploadAPictureOf')} <Text bold>{name || t('PetProfiles.yourPet')}</Text>
      </Text>
      <Text variant="caption" light>
        {t('PetProfiles.skipImage')}
      </Text>
      <ImageCropper
        image={field.value}
        onChange={field.onChange}
        onPick={onPick}
        onPickerError={tellFailure}
        defaultImage={defaultImage}
        isDefaultImageAvatar={isDrawing}
        onRemoveDefaultImagePress={() => {
          setIsRemoved(true)
          onRemoveDefaultImagePress?.()
        }}
        {...(petType?.image && { zeroStateImageUrl: petType.image })}
      />
    </Stack>
  )
}
