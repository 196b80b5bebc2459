import { Icon, type IconName } from '../icon/icon'
import { View } from '../view/view'

export type PaymentProvidersProps = { width: number; iconNames: IconName[] }

/** The logos of the ways to pay, in a row of a given width. */
export const PaymentProviders = ({ width, iconNames }: PaymentProvidersProps) => (
  <View
    row
    center
    width={width}
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Supported payment providers are ${iconNames.join(',  ')}`}
    gap="xs"
  >
    {iconNames.map((name) => (
      <View
        key={name}
        flexS
        width={width / iconNames.length}
        testID="payment-providers-icon"
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      >
        <Icon name={name} width="100%" height={width / iconNames.length} />
      </View>
    ))}
  </View>
)
