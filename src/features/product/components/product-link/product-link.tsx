import { Linking } from 'react-native'

import type { ProductLinkEntry } from '@/api/contract/product'
import { Text } from '@/components/design-system'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** A link out of the app. Only pages of the web and calls are opened: others could run something. */
export const ProductLink = ({ link }: { link: ProductLinkEntry }) => (
  <Text
    regular
    underline
    accessibilityRole="link"
    onPress={() => {
      if (/^(https?|mailto|tel):/i.test(link.url)) Linking.openURL(link.url).catch(logErrorToAppInsights)
      else logErrorToAppInsights(new Error('A product link has an address that is not of the web'))
    }}
  >
    {link.text}
  </Text>
)
