/*
 * Shows one line of a plan on the screen where the plan is changed, with selectors for its
 * quantity and interval and, when allowed, a button to take it out. A picked value isn't sent to
 * the server from here: it is dispatched to the plan-changes slice, and the line reads it back
 * from there on top of the values it was given. Both selectors are disabled while the plan update
 * is loading. A caller can put its own content in their place through `children`.
 */
import type { ReactNode } from 'react'

import type { SubscriptionItem } from '@/api/contract/subscriptions'
import { colours, Image, Text, TextButton, View } from '@/components/design-system'
import { FrequencySelector } from '@/components/frequency-selector/frequency-selector'
import { generateFrequencyData } from '@/components/frequency-selector/generate-frequency-data'
import { ProductQuantitySelector } from '@/features/product/components/product-quantity-selector/product-quantity-selector'
import { PetcareItemInfo } from '@/features/subscriptions/components/petcare-plan/petcare-item-info'
import {
  selectIsPlanUpdateLoading,
  selectManagePlanUpdatedItems,
  setManagePlanUpdatedItems,
} from '@/features/subscriptions/plan-changes-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

/**
 * Built once when the module loads, so the lines share one array. Index 0 gives 1 and index 98
 * gives 99, so zero can't be picked.
 */
const quantityOptions = Array.from({ length: 99 }, (_, index) => ({
  label: String(index + 1),
  value: index + 1,
}))

/** A line's quantity and interval: those on the server until a change is waiting to be saved. */
const useLine = (item: SubscriptionItem) => {
  const dispatch = useAppDispatch()
  const change = useAppSelector(selectManagePlanUpdatedItems).find(
    ({ subscriptionItemId }) => subscriptionItemId === item.subscriptionItemId,
  )
  // The later spread wins: an item with quantity 2 and frequency 4 and a waiting change of `{
  // quantity: 3 }` reads 3 and 4. Without a change `find` gives undefined, which spreads to
  // nothing.
  const { quantity, frequency } = { ...item, ...change }
  const changeTo = (choice: { quantity?: number; frequency?: number }) => {
    // The field that wasn't picked keeps its present value, so one comparison serves both
    // selectors. It is made against what is shown, not what the server holds: going from 3 back to
    // a saved 2 is dispatched as well.
    const next = { quantity, frequency, ...choice }
    // An iPhone's wheel tells what it stands on whenever it closes.
    if (next.quantity === quantity && next.frequency === frequency) return
    // Only the picked field goes along with the id, not the whole of `next`.
    dispatch(setManagePlanUpdatedItems({ subscriptionItemId: item.subscriptionItemId, ...choice }))
  }
  return { quantity, frequency, changeTo }
}

function ChangeableLine({ item }: { item: SubscriptionItem }) {
  const { t } = useTranslation()
  const { quantity, frequency, changeTo } = useLine(item)
  // A change made now would be dropped with those being saved.
  const isSaving = useAppSelector(selectIsPlanUpdateLoading)
  return (
    <>
      <View row gap="md">
        <Image source={{ uri: item.imageUrl }} contentFit="contain" style={{ width: 80, height: 80 }} />
        <View flex gap="sm">
          <Text bold>{item.productName}</Text>
          <PetcareItemInfo
            price={item.standardPrice}
            discountedPrice={item.subscriptionPrice}
            label={item.label}
          />
        </View>
      </View>
      <ProductQuantitySelector
        quantity={quantity}
        disabled={isSaving}
        quantityOptions={quantityOptions}
        handleQuantityChange={(value) => changeTo({ quantity: value })}
      />
      <Text variant="subheading" medium>
        {t('Account.petcarePlans.frequency')}
      </Text>
      <FrequencySelector
        items={generateFrequencyData(item)}
        frequency={frequency}
        disabled={isSaving}
        onFrequencyPickerChange={(value) => {
          // `Number('')` is 0, so without this check an empty choice would be stored as an
          // interval of 0.
          if (value) changeTo({ frequency: Number(value) })
        }}
      />
    </>
  )
}

type ManagePetcarePlanItemProps = {
  petcareItem: SubscriptionItem
  /** The last line can't be taken out. */
  onRemove: (() => void) | undefined
  /** Stands for a line that can't be changed. */
  children?: ReactNode
}

/**
 * `??` falls back to the selectors only for null or undefined. A caller that passes `false` as
 * children would get neither content nor selectors.
 */
export function ManagePetcarePlanItem({ petcareItem, onRemove, children }: ManagePetcarePlanItemProps) {
  const { t } = useTranslation()
  return (
    <View
      paddingTop="lg"
      borderColor={colours.neutral.smoke.value}
      role="group"
      accessibilityLabel={petcareItem.productName}
      gap="md"
      style={{ borderTopWidth: 1 }}
    >
      {children ?? <ChangeableLine item={petcareItem} />}
      {onRemove ? (
        <TextButton
          label={t('Account.ManagePlanScreen.removeItemButtonLabel')}
          accessibilityLabel={`${t('Account.ManagePlanScreen.removeItemButtonLabel')} ${petcareItem.productName}`}
          theme="brandDark"
          fullWidth={false}
          style={{ alignSelf: 'flex-start' }}
          onPress={onRemove}
        />
      ) : null}
    </View>
  )
}
