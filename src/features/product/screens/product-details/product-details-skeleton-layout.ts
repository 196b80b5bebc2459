import type { SkeletonBox } from '@/components/design-system'

export const productDetailsSkeletonLayout: SkeletonBox[] = [
  {
    marginTop: 50,
    marginHorizontal: 10,
    children: [
      {
        flexDirection: 'row',
        width: '100%',
        justifyContent: 'center',
        children: [{ width: '100%', height: 250 }],
      },
      { width: '75%', height: 30, marginTop: 35 },
      { width: '50%', height: 30, marginTop: 30 },
      { width: '100%', height: 60, marginTop: 30 },
    ],
  },
]
