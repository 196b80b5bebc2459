import type { SkeletonBox } from '@/components/design-system'

const centred = { alignSelf: 'center' } as const

/** Stands for a banner. */
export const registerBannerSkeleton: SkeletonBox[] = [
  {
    marginHorizontal: 16,
    marginTop: 16,
    children: [
      { ...centred, width: '100%', height: 210 },
      { ...centred, width: '70%', height: 60, marginTop: 20 },
      { ...centred, width: '100%', height: 60, marginTop: 20 },
      { ...centred, width: '40%', height: 60, marginTop: 20 },
    ],
  },
]

const card: SkeletonBox[] = [{ children: [{ ...centred, width: '100%', height: 200 }] }]
export const charityLifelineCardSkeleton = card
export const supportCardSkeleton = card
