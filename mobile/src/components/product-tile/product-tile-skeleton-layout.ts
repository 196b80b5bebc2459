import { colours } from '../../tokens/colours'
import type { SkeletonBox } from '../skeleton/skeleton'

/** Stands in for one tile in row form while a list loads. */
export const productTileSkeletonLayout: SkeletonBox[] = [
  {
    flexDirection: 'row',
    height: 300,
    backgroundColor: colours.neutral.white.value,
    children: [
      {
        width: '33.3%',
        alignItems: 'center',
        justifyContent: 'center',
        children: [{ width: 60, height: 120 }],
      },
      {
        width: '66.6%',
        padding: 24,
        justifyContent: 'space-between',
        children: [
          {
            children: [
              { width: '100%', height: 15, marginBottom: 10 },
              { width: '100%', height: 15, marginBottom: 10 },
              { width: 100, height: 10, marginBottom: 15 },
              { width: 50, height: 14 },
            ],
          },
          { width: 50, height: 20 },
        ],
      },
    ],
  },
]
