import type { SkeletonBox } from '@/components/design-system'

export const brandSkeleton: SkeletonBox[] = [
  { width: '100%', height: 380 },
  { width: '50%', height: 32, marginTop: 16, alignSelf: 'center' },
  {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: 8,
    marginHorizontal: 20,
    children: Array.from({ length: 3 }, () => ({ width: 75, height: 75 })),
  },
]
