import type { SkeletonBox } from '@/components/design-system'

const wide = (height: number): SkeletonBox => ({ width: '90%', height, marginTop: 40, alignSelf: 'center' })

export const bookingsSkeletonLayout: SkeletonBox[] = [
  wide(100),
  {
    flexDirection: 'row',
    gap: 40,
    marginTop: 40,
    marginLeft: 16,
    children: [
      { width: 150, height: 150 },
      { width: 150, height: 150 },
    ],
  },
  wide(70),
  wide(300),
]
