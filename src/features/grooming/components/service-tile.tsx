import { Button, colours, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { formatToCurrency } from '@/i18n/format-to-currency'

import type { DogType, GroomingService } from '../grooming-data'
import { useGrooming } from './use-grooming'

type ServiceTileProps = { service: GroomingService; dogType: DogType }

/** What a service holds, and what it costs for a dog of that size. */
export function ServiceTile({ service: { name, type, description, cost }, dogType }: ServiceTileProps) {
  const { t, openBookGrooming } = useGrooming()
  return (
    <View
      flexG
      padding="lg"
      borderRadius={8}
      bgColor={colours.flavours.beige.value}
      accessibilityLabel={`${t('Grooming.Landing.Services.ServiceTile.accessibilityLabel')}, ${name}`}
      role="group"
      gap="md"
    >
      <View>
        <Text bold>{name}</Text>
        <Text>{type ?? ' '}</Text>
      </View>
      <View flexG>
        <HTMLText text={description} />
      </View>
      <Text variant="subheading">
        {'Cost '}
        <Text variant="subheading" bold>
          {formatToCurrency(cost[dogType])}
        </Text>
      </Text>
      <Button
        label={t('Grooming.Landing.HeroBanner.buttonLabel')}
        size="small"
        fullWidth={false}
        style={{ alignSelf: 'flex-start' }}
        onPress={openBookGrooming}
      />
    </View>
  )
}
