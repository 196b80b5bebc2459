import { columnOf, spacing, type SkeletonBox } from '@/components/design-system'

const heading = { width: 200, height: 56, marginTop: spacing.lg }

export const supportCategorySkeleton: SkeletonBox[] = [
  {
    ...columnOf('page'),
    padding: spacing.xl,
    children: [
      heading,
      { width: '100%', height: 80, marginTop: spacing.sm },
      heading,
      ...Array.from({ length: 12 }, () => ({ width: '100%' as const, height: 60, marginTop: spacing.lg })),
    ],
  },
]
