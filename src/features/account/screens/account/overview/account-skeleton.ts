/*
 * Lays out the placeholder for the loading account: six repeats of a heading row and a tile,
 * twelve boxes in one flat list.
 */
import { spacing, type SkeletonBox } from '@/components/design-system'

const headingAndTile: SkeletonBox[] = [
  {
    width: '100%',
    marginTop: spacing.sm,
    flexDirection: 'row',
    justifyContent: 'space-between',
    children: [
      { width: 150, height: 30 },
      { width: 80, height: 30 },
    ],
  },
  { width: '100%', height: 150, marginTop: spacing.sm },
]

export const accountSkeleton = Array.from({ length: 6 }, () => headingAndTile).flat()
