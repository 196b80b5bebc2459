import { MessageTile, type MessageTileProps } from '@/components/design-system'
import type { BannerCopy } from '@/features/content/content-mappers'

import { BannerLink } from './banner-link'

type CopyTileProps = Pick<MessageTileProps, 'theme' | 'variant' | 'imageSize' | 'bottomIcon'> & {
  copy: BannerCopy
  destination: string
  onPress: () => void
  testID: string
}

/** An editor's copy as a card that leads somewhere. */
export const CopyTile = ({ copy, destination, onPress, testID, ...look }: CopyTileProps) => (
  <BannerLink
    title={copy.title}
    description={copy.body}
    destination={destination}
    onPress={onPress}
    testID={testID}
  >
    <MessageTile
      {...look}
      title={copy.title}
      subTitle={copy.body}
      buttonText={copy.button.label}
      imageUrl={copy.image.url}
      accessibilityLabel={copy.image.altText}
      hideClose
      isFullWidth
    />
  </BannerLink>
)
