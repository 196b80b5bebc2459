import { Held } from '../../example-tools/held'
import { picture } from '../../example-tools/picture'
import { BasketItem } from './basket-item'
import type { BasketItemProps } from './types'

const quantityOptions = Array.from({ length: 10 }, (_, index) => ({
  label: String(index + 1),
  value: index + 1,
}))

const line: BasketItemProps = {
  title: 'Meadowmew Adult Dry Cat Food with Chicken',
  attribute: '2kg',
  imageUrl: picture(),
  price: 18.99,
  quantity: 2,
  quantityOptions,
  itemType: 'OneTimePurchase',
  accessibilityLabel: 'Press to remove this product from your basket',
  translationStrings: {
    removeButton: 'Remove',
    clickAndCollect: 'Click and Collect',
    delivery: 'Delivery',
    frequencyTitle: 'How often do you want this to be delivered?',
    tidewellRadio: 'Save 5% with \ntidewell',
    oneTimeRadio: 'one-time',
    frequencyPickerHint: 'Double tap to change frequency',
    frequencyPickerLabel: 'Current frequency is every month',
    quantityPickerLabel: 'Item quantity 2',
  },
}

export default [
  { name: 'a line', element: <BasketItem {...line} clickAndCollect delivery /> },
  {
    name: 'on repeat delivery',
    element: (
      <Held<string> start="SubscriptionOnly">
        {(itemType, change) => (
          <BasketItem
            {...line}
            itemType={itemType}
            subscriptionType="Tidewell"
            promotionPrice={18.04}
            promotionDescription="Save 5%"
            frequencyOptions={[
              { label: 'Every month', value: 1 },
              { label: 'Every 2 months', value: 2 },
            ]}
            selectedFrequency={1}
            showPurchaseTypeRadios
            onRadioPress={change}
          />
        )}
      </Held>
    ),
  },
  {
    name: 'out of stock',
    element: (
      <BasketItem
        {...line}
        stockLevel="OutOfStock"
        stockTitle="Out of stock"
        stockMessage="Please remove to continue"
      />
    ),
  },
  {
    name: 'limited stock, a long name, on offer, no picture',
    element: (
      <BasketItem
        {...line}
        title="Harbour & Hound Slow-Baked Grain-Free Adult Dry Dog Food for Sensitive Stomachs with Salmon and Garden Herbs"
        attribute="12kg, salmon and sweet potato"
        imageUrl={undefined}
        quantity={12}
        price={1128.5}
        promotionPrice={990}
        promotionDescription="Any 2 for £90 on selected large bags"
        stockLevel="Limited"
        stockTitle="Action required"
        stockMessage="Limited stock"
        stockPrompt="We only have 10 of these in stock, please reduce your quantity to continue."
      />
    ),
  },
]
