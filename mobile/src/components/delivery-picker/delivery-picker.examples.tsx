import { Held } from '../../example-tools/held'
import { DeliveryPicker } from './delivery-picker'

const options = [
  {
    deliveryType: 'Standard',
    description: 'Standard delivery, Tuesday 14 to Thursday 16 October',
    price: 'FREE',
    deliveryPromise: 'Delivered between 8am and 6pm. We’ll text you a one-hour slot on the day.',
  },
  { deliveryType: 'NextDay', description: 'Next day', price: '£4.99', deliveryPromise: 'Order before 8pm' },
]

export default [
  {
    name: 'choosing',
    element: (
      <Held start="Standard">
        {(chosen, change) =>
          options.map((option) => (
            <DeliveryPicker
              key={option.deliveryType}
              {...option}
              selected={option.deliveryType === chosen}
              onSelect={change}
            />
          ))
        }
      </Held>
    ),
  },
]
