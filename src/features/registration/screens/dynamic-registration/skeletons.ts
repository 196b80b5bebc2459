import type { SkeletonBox } from '@/components/design-system'

const bar = (height: SkeletonBox['height'], marginTop = 0): SkeletonBox => ({
  width: '100%',
  height,
  marginTop,
})

export const dynamicRegistrationSkeleton: SkeletonBox[] = [
  { paddingTop: 16, paddingHorizontal: 16, height: '100%', children: [bar(50), bar('90%', 12)] },
]
/** A heading, its text and what stands below. */
export const copySkeleton = [bar(40), bar(56, 12), bar(180, 12)]
export const petSummarySkeleton = [bar(100), bar(56, 32), bar(160, 32), bar(56, 24)]
export const charityLifelinesSkeleton = [380, 24, 56, 24, 56, 56].map((height, index) =>
  bar(height, index && 16),
)
