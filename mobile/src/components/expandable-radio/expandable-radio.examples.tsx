import { Held } from '../../example-tools/held'
import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { ExpandableRadio } from './expandable-radio'

const Cards = () => (
  <View row paddingRight="lg" style={{ gap: 4 }}>
    <Icon name="Visa" width={32} />
    <Icon name="MasterCard" width={32} />
  </View>
)

export default [
  {
    name: 'boxes',
    element: (
      <Held start="card">
        {(method, change) => (
          <Stack spacing="md">
            <ExpandableRadio
              label="Credit or debit card"
              selected={method === 'card'}
              onPress={() => change('card')}
              HeaderRightComponent={Cards}
            >
              <Text>You enter the card's details on the next page.</Text>
            </ExpandableRadio>
            <ExpandableRadio label="PayPal" selected={method === 'paypal'} onPress={() => change('paypal')}>
              <Text>You sign in to PayPal to pay.</Text>
            </ExpandableRadio>
            <ExpandableRadio label="Gift card" disabled />
          </Stack>
        )}
      </Held>
    ),
  },
  {
    name: 'plain rows',
    element: (
      <Held start="same">
        {(address, change) => (
          <View>
            <ExpandableRadio
              variant="standard"
              alignment="text"
              label="Same as my delivery address"
              selected={address === 'same'}
              onPress={() => change('same')}
            >
              <Text variant="caption">12 Orchard Lane, Wilmslow</Text>
            </ExpandableRadio>
            <ExpandableRadio
              variant="standard"
              alignment="text"
              label="Another address"
              selected={address === 'other'}
              onPress={() => change('other')}
            />
          </View>
        )}
      </Held>
    ),
  },
]
