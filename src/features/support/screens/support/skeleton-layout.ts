import { columnWidths, spacing, type SkeletonBox } from '@/components/design-system'

/** Stands in for each section that loads. */
export const supportSkeleton: SkeletonBox[] = Array.from({ length: 4 }, () => ({
  width: '90%',
  maxWidth: columnWidths.page,
  height: 60,
  alignSelf: 'center',
  marginVertical: spacing.md,
}))
