import { columnOf, Skeleton, spacing } from '@/components/design-system'

/** Keeps the place of a carousel of products that are on their way. */
export const ProductCardSkeleton = ({ width }: { width: number }) => (
  <Skeleton
    isLoading
    containerStyle={{ ...columnOf('shop'), overflow: 'hidden' }}
    layout={[
      {
        flexDirection: 'row',
        gap: spacing.md,
        paddingHorizontal: 12,
        children: Array.from({ length: 4 }, () => ({ width, height: 300, flexShrink: 0 })),
      },
    ]}
  />
)
