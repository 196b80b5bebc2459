import { useRef } from 'react'

/** A photo that was chosen but isn't ready yet: saving waits for it, and fails when it can't be read. */
export const useComingPhoto = () => {
  const coming = useRef<Promise<void>>(undefined)

  const awaitPhoto = (photo: Promise<void>) => {
    coming.current = photo
    // Whoever saves after it was told of goes without it.
    photo.catch(() => {
      if (coming.current === photo) coming.current = undefined
    })
  }
  const hasCome = async () => {
    const photo = coming.current
    await photo
    // Another one was chosen meanwhile.
    if (coming.current !== photo) await hasCome()
  }
  return { awaitPhoto, hasCome }
}
