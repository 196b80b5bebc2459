import { columnOf, spacing, type SkeletonBox } from '@/components/design-system'

const wide = (height: number): SkeletonBox => ({ width: '90%', height, marginTop: 40, alignSelf: 'center' })

export const bookingsSkeletonLayout: SkeletonBox[] = [
  {
    ...columnOf('form'),
    children: [
      wide(100),
      {
        flexDirection: 'row',
        justifyContent: 'center',
        gap: spacing.jumbo,
        marginTop: 40,
        children: [
          { width: 150, height: 150 },
          { width: 150, height: 150 },
        ],
      },
      wide(70),
      wide(300),
    ],
  },
]
