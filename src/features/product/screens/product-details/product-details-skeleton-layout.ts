import { columnOf, type SkeletonBox } from '@/components/design-system'

const words: SkeletonBox[] = [
  { width: '75%', height: 30, marginTop: 35 },
  { width: '50%', height: 30, marginTop: 30 },
  { width: '100%', height: 60, marginTop: 30 },
]

/** As the page itself: the picture above the words, or beside them in a large window. */
export const productDetailsSkeletonLayout = (isSideBySide: boolean): SkeletonBox[] =>
  isSideBySide
    ? [
        {
          ...columnOf('shop'),
          flexDirection: 'row',
          children: [
            { width: '50%', padding: 48, children: [{ width: '100%', height: 384 }] },
            { width: '50%', paddingHorizontal: 12, children: words },
          ],
        },
      ]
    : [
        {
          ...columnOf('page'),
          paddingTop: 50,
          paddingHorizontal: 10,
          children: [{ width: '100%', height: 250 }, ...words],
        },
      ]
