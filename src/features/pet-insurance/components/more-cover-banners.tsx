/*
 * Shows a column of banners that lead to the plan pages of other pets. The current page picks a
 * list of targets from one table, and each target picks its name, picture and alternative text
 * from another. Pressing a banner opens PlanDetails with that target as its page. The heading
 * appears only when there is a current page.
 */
import { BackgroundCurveBanner, colours, spacing } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { PetPlanPage } from '@/navigation/routes'

import type { BlockProps } from '../block'
import { insurancePicture } from '../insurance-picture'
import { RichHeading } from './rich-text'

/**
 * The pages that a banner can lead to. KITTEN and PUPPY have no entry, so no list below can name
 * them. The alt value is the last part of a key under PetPlan.Banners.images.
 */
const banners = {
  DOG: { petName: 'Dogs', picture: 'dog.png', alt: 'dogAlt' },
  CAT: { petName: 'Cats', picture: 'cat.png', alt: 'catAlt' },
  RABBIT: { petName: 'Rabbits', picture: 'rabbit.png', alt: 'rabbitAlt' },
  MULTI: { petName: 'multiple pets', picture: 'multiple-pet.png', alt: 'multiAlt' },
} as const

type Banner = keyof typeof banners

/**
 * The banners for each page, in the order shown. No page lists itself. The Record type demands a
 * list for each PetPlanPage, so a new page does not compile until it has one.
 */
const others: Record<PetPlanPage, Banner[]> = {
  DOG: ['CAT', 'RABBIT'],
  PUPPY: ['DOG', 'CAT', 'MULTI'],
  CAT: ['DOG', 'RABBIT'],
  KITTEN: ['CAT', 'DOG', 'MULTI'],
  RABBIT: ['DOG', 'CAT'],
  MULTI: ['DOG', 'CAT', 'RABBIT'],
}

/** The ways to the other pets' pages. */
export function MoreCoverBanners({ currentPage }: BlockProps) {
  const { t } = useTranslation()
  const open = useOpen()
  // Without a page, the list for MULTI serves, as it holds all three single pets: DOG, CAT and
  // RABBIT.
  const pages = (currentPage && others[currentPage]) || others.MULTI
  return (
    <Band gap={16}>
      {currentPage ? <RichHeading i18nKey="PetPlan.moreCoverFromPetPlan" /> : null}
      {pages.map((page) => {
        const { petName, picture, alt } = banners[page]
        return (
          <BackgroundCurveBanner
            key={page}
            layout="horizontal"
            title={t('PetPlan.Banners.insurancePrefix', { petName })}
            titleTextStyles={{ type: 'brand', variant: 'subheading' }}
            buttonLabel={t('PetPlan.Banners.learnMore')}
            buttonProps={{
              theme: 'white',
              size: 'small',
              fullWidth: false,
              onPress: () => open('PlanDetails', { page }),
            }}
            roundedViewStyles={{
              backgroundColor: colours.brand.dark.value,
              height: 204,
              maxWidth: 180,
              justifyContent: 'center',
              gap: spacing.lg,
            }}
            backgroundImageProps={{
              uri: insurancePicture(picture),
              alt: t(`PetPlan.Banners.images.${alt}`),
              styles: {
                position: 'absolute',
                top: 0,
                bottom: 0,
                left: 70,
                right: 0,
                height: '100%',
                zIndex: -1,
              },
            }}
          />
        )
      })}
    </Band>
  )
}
