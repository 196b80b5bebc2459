import { columnOf, type SkeletonBox } from '@/components/design-system'

export const exploreSkeletonLayout: SkeletonBox[] = [
  {
    ...columnOf('page'),
    padding: 20,
    children: Array.from({ length: 6 }, () => ({ width: '100%', height: 80, marginBottom: 40 })),
  },
]
