import type { PortableTextBlock } from '@/api/contract/content'
import {
  colours,
  ScrollableAvatarMenu,
  Text,
  View,
  type ScrollableAvatarMenuProps,
} from '@/components/design-system'
import { CentredBlock } from '@/components/portable-text/blocks'
import { PortableText } from '@/components/portable-text/portable-text'

const centred = { block: CentredBlock }

type PetSectionProps = {
  petMenu: ScrollableAvatarMenuProps['items']
  title?: string | undefined
  description?: PortableTextBlock[] | undefined
}

/** A menu of round pictures between a heading and some words. */
export const PetSection = ({ petMenu, title, description }: PetSectionProps) => (
  <View paddingVertical="xxl" bgColor={colours.flavours['warm-grey'].value} gap="xl">
    {title ? (
      <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
    ) : null}
    <ScrollableAvatarMenu centred items={petMenu} testID="category-brand-carousel" />
    {description ? (
      <View column="page" paddingHorizontal="lg">
        <PortableText value={description} components={centred} />
      </View>
    ) : null}
  </View>
)
