import { columnOf, Skeleton, type SkeletonBox } from '@/components/design-system'

const bar = (width: `${number}%`, marginTop: number, height: number): SkeletonBox => ({
  width,
  marginTop,
  children: [{ width: '100%', height }],
})

const storeDetailsLoadingSkeleton: SkeletonBox[] = [
  {
    ...columnOf('page'),
    paddingTop: 24,
    paddingHorizontal: 16,
    children: [
      bar('100%', 0, 153),
      bar('100%', 24, 36),
      bar('70%', 24, 32),
      bar('80%', 24, 32),
      bar('42%', 10, 32),
      bar('76%', 35, 32),
    ],
  },
]

export const StoreDetailsLoading = () => <Skeleton isLoading layout={storeDetailsLoadingSkeleton} />
