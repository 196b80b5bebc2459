import type { ProductLinkEntry } from '@/api/contract/product'
import { TextLink } from '@/components/design-system'
import { openPage } from '@/navigation/ways-out'

/** A link out of the app. */
export const ProductLink = ({ link }: { link: ProductLinkEntry }) => (
  <TextLink regular onPress={() => openPage(link.url)}>
    {link.text}
  </TextLink>
)
