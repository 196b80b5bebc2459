import { Held } from '../../example-tools/held'
import { colours } from '../../tokens/colours'
import { Icon } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'
import { RadioCard } from './radio-card'

const grow = { radioContainer: { flexGrow: 1, flexBasis: 0 } }

export default [
  {
    name: 'tiles',
    element: (
      <Held start="home">
        {(method, change) => (
          <View row style={{ gap: 12 }}>
            <RadioCard
              asTile
              accessibilityLabel="Home delivery"
              selected={method === 'home'}
              onPress={() => change('home')}
              styles={grow}
            >
              <View alignItems="center" style={{ gap: 8 }}>
                <Icon name="DeliveryOutline" width={24} height={24} />
                <Text bold>Home delivery</Text>
              </View>
            </RadioCard>
            <RadioCard asTile disableButton accessibilityLabel="Click and collect" styles={grow}>
              <View alignItems="center" style={{ gap: 8 }}>
                <Icon name="ClickCollectOutline" width={24} height={24} color={colours.neutral.smoke.value} />
                <Text color={colours.neutral.smoke.value}>Not available</Text>
              </View>
            </RadioCard>
          </View>
        )}
      </Held>
    ),
  },
  {
    name: 'variants',
    element: (
      <Held start="2kg">
        {(size, change) => (
          <View row wrap style={{ gap: 8 }}>
            {['400g', '2kg', '12kg'].map((label) => (
              <RadioCard
                key={label}
                accessibilityLabel={label}
                selected={size === label}
                onPress={() => change(label)}
                disabled={label === '12kg'}
                useStrikethrough
              >
                <Text>{label}</Text>
              </RadioCard>
            ))}
          </View>
        )}
      </Held>
    ),
  },
]
