import { colours } from '../../tokens/colours'
import type { SkeletonBox } from '../skeleton/skeleton'

/** Stands in for one summary line while the basket loads. */
export const basketItemSkeletonLayout: SkeletonBox[] = [
  {
    flexDirection: 'row',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colours.neutral.smoke.value,
    backgroundColor: colours.neutral.white.value,
    paddingHorizontal: 12,
    paddingVertical: 16,
    children: [
      { width: 80, height: 80 },
      {
        width: '70%',
        marginLeft: 8,
        flexShrink: 1,
        alignItems: 'flex-end',
        justifyContent: 'space-between',
        children: [
          { width: '100%', height: 30 },
          { width: '20%', height: 20, marginBottom: 12 },
        ],
      },
    ],
  },
]
