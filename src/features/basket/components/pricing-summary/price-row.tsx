import type { ComponentProps } from 'react'

import { Skeleton, Text, View } from '@/components/design-system'

type PriceRowProps = {
  label: string
  value: string
  accessibilityLabel: string
  isFetching: boolean
  testID: string
  valueTestID?: string
  look?: Pick<ComponentProps<typeof Text>, 'bold' | 'variant'>
}

/** One amount of the summary. A grey bar holds its place while it is fetched. */
export const PriceRow = ({
  label,
  value,
  accessibilityLabel,
  isFetching,
  testID,
  valueTestID,
  look,
}: PriceRowProps) => (
  <View
    row
    centerV
    justifyContent="space-between"
    accessible
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ busy: isFetching }}
    testID={testID}
    gap="lg"
  >
    <Text {...look}>{label}</Text>
    <Skeleton isLoading={isFetching} layout={[{ width: 100, height: 20 }]}>
      <Text {...look} testID={valueTestID}>
        {value}
      </Text>
    </Skeleton>
  </View>
)
