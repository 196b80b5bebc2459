import { columnOf, Skeleton } from '@/components/design-system'

/** Keeps the place of a section that is on its way. */
export const SectionPlaceholder = ({ height }: { height: number }) => (
  <Skeleton
    isLoading
    layout={[
      { width: 180, height: 24, marginBottom: 20 },
      { width: '100%', height: height - 76 },
    ]}
    containerStyle={{ ...columnOf('shop'), height, padding: 16 }}
  />
)
