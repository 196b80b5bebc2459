import { useMemo, useState } from 'react'

import { useGetPetsAreaWelcomeBannerContentQuery } from '@/features/content/content-api'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'
import { useGetPetsQuery } from '@/features/my-pets/use-get-pets-query'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { petInCarousel } from './pet-in-carousel'
import { usePetPhotos } from './use-pet-photos'
import { useRetryOnFocus } from './use-retry-on-focus'

const none: never[] = []

/** The customer's pets, of which one is in the middle. */
export const usePetsAreaWelcomeBanner = () => {
  const { t } = useTranslation()
  const open = useOpen()
  const { handleButtonPress } = useCtaDestination()
  const [currentIndex, setCurrentIndex] = useState(0)
  const welcome = useRetryOnFocus(useGetPetsAreaWelcomeBannerContentQuery())
  const pets = useRetryOnFocus(useGetPetsQuery())
  const { data: customerPets = none } = pets
  const { data: types } = useRetryOnFocus(useGetPetTypesQuery())
  const photos = usePetPhotos(customerPets)

  const carouselItems = useMemo(
    () =>
      customerPets.map((pet, index) => {
        const shown = petInCarousel(pet, photos[index], types?.petTypes)
        return {
          ...shown,
          buttonLabel: t(`MyPetsLandingScreen.${shown.isDefaultImage ? 'image' : 'edit'}`),
          buttonIcon: shown.isDefaultImage ? ('PlusOutline' as const) : ('EditOutline' as const),
          onLinkPress: () => open('EditPetProfileScreen', { pet }),
        }
      }),
    [customerPets, open, photos, t, types],
  )

  return {
    welcomeBannerContent: welcome.data,
    carouselItems,
    currentPet: customerPets[currentIndex],
    setCurrentIndex,
    isLoading: welcome.isLoading || pets.isLoading,
    /** Neither the pets nor the words in their place could be had. */
    hasFailed: !welcome.data && !pets.data && welcome.isError && pets.isError,
    reload: () => {
      void welcome.refetch()
      void pets.refetch()
    },
    onWelcomeBannerButtonPress: () => handleButtonPress(welcome.data?.button?.destination),
  }
}
