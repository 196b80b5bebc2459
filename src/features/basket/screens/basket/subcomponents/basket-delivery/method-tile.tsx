import type { ReactNode } from 'react'

import { Icon, RadioCard, Text, View } from '@/components/design-system'

type MethodTileProps = {
  iconName: 'StoreOutline' | 'DeliveryOutline'
  title: string
  children: ReactNode
  selected: boolean
  accessibilityLabel: string
  onPress: () => void
  testID: string
}

/** One of the two ways to get the basket. */
export const MethodTile = ({ iconName, title, children, ...card }: MethodTileProps) => (
  <View flex>
    <RadioCard asTile styles={{ radioContainer: { flexGrow: 1 } }} {...card}>
      <View alignItems="center" gap="xxs">
        <Icon name={iconName} width={24} height={24} />
        <Text bold textAlign="center">
          {title}
        </Text>
        {children}
      </View>
    </RadioCard>
  </View>
)
