import type { ReactNode } from 'react'

import type { Subscription, SubscriptionItem } from '@/api/contract/subscriptions'
import { Badge, colours, generateFrequencyString, Image, Text, View } from '@/components/design-system'
import { photoAddress } from '@/features/my-pets/photo-address'
import { useTranslation } from '@/i18n/use-translation'

import { isHealth, shortDate } from '../plan-kind'
import { PetcareItemInfo } from './petcare-item-info'

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View row centerV justifyContent="space-between" gap="lg">
    <Text variant="caption" style={{ flexShrink: 0 }}>
      {label}
    </Text>
    <View row centerV flexS gap="sm">
      {children}
    </View>
  </View>
)

const Value = ({ children }: { children: string | undefined }) => (
  <Text variant="caption" bold textAlign="right" style={{ flexShrink: 1, minWidth: 0 }}>
    {children}
  </Text>
)

type PetcarePlanItemProps = {
  petcareItem: SubscriptionItem
  /** Given where the line shall tell when and where it arrives. */
  plan?: Subscription
}

/** A line of a plan. */
export function PetcarePlanItem({ petcareItem: item, plan }: PetcarePlanItemProps) {
  const { under } = useTranslation()
  const say = under('Account.petcarePlans')
  const isHealthPlan = isHealth(item.subscriptionType)
  const petPicture = isHealthPlan ? (photoAddress(item.petImage, 'jpg') ?? item.petTypeImage) : undefined
  const date = shortDate(item.estimatedDeliveryDate)
  const { frequency, frequencyType } = item
  const isDelivered = plan?.deliveryMethod === 'HomeDelivery' && plan.deliveryAddress
  return (
    <View padding="lg" borderWidth={1} borderRadius={8} borderColor={colours.neutral.smoke.value} gap="md">
      <View row gap="md">
        <Image source={{ uri: item.imageUrl }} contentFit="contain" style={{ width: 56, height: 56 }} />
        <View flex gap="sm">
          <Text variant="legal" bold>
            {item.productName}
          </Text>
          {isHealthPlan ? (
            <Text variant="caption" bold textAlign="right">
              {item.standardPrice && `£${item.standardPrice}`}
            </Text>
          ) : (
            <PetcareItemInfo
              price={item.standardPrice}
              discountedPrice={item.subscriptionPrice}
              label={item.label}
            />
          )}
        </View>
      </View>
      {plan?.active ? (
        <>
          {date ? (
            <Row label={say('estimatedDelivery')}>
              <Value>{date}</Value>
            </Row>
          ) : null}
          <Row label={say(isDelivered ? 'homeDelivery' : 'clickAndCollect')}>
            <Value>
              {isDelivered ? plan.deliveryAddress?.line1 : (plan.storeDetails?.name ?? undefined)}
            </Value>
          </Row>
        </>
      ) : null}
      {frequency && frequencyType && frequencyType !== 'Unknown' ? (
        <Row label={say('frequency')}>
          <Value>{generateFrequencyString({ frequency, frequencyType })}</Value>
        </Row>
      ) : null}
      {petPicture ? (
        <Row label={say('petProfile')}>
          <Value>{item.petName}</Value>
          <Image source={{ uri: petPicture }} style={{ width: 40, height: 40, borderRadius: 20 }} />
        </Row>
      ) : null}
      <View absolute top={10} left={10}>
        <Badge
          label={String(item.quantity)}
          width={20}
          height={20}
          shadow
          color={colours.neutral.white.value}
          textColor={colours.brand.dark.value}
        />
      </View>
    </View>
  )
}
