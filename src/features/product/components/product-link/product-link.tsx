import type { ProductLinkEntry } from '@/api/contract/product'
import { Text } from '@/components/design-system'
import { openPage } from '@/navigation/ways-out'

/** A link out of the app. */
export const ProductLink = ({ link }: { link: ProductLinkEntry }) => (
  <Text regular underline accessibilityRole="link" onPress={() => openPage(link.url)}>
    {link.text}
  </Text>
)
