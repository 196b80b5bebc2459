import { Image } from '@/components/design-system'
import { config } from '@/platform/config'

export type BlockImage = {
  width: number
  height: number
  /** The host that serves the picture, and the picture's path on it. */
  domain: string
  path: string
  altText: string
}

const scheme = config.CDN_BASE_URL.startsWith('http:') ? 'http' : 'https'

/** The content network keeps one picture and hands it out in any width. */
export const generateImageProps = ({ width, height, domain, path, altText }: BlockImage) => {
  const aspectRatio = width / height
  const source = Array.from({ length: 20 }, (_, i) => {
    const size = (i + 1) * 100
    return {
      width: size,
      height: size / aspectRatio,
      uri: `${scheme}://${domain}/cdn-cgi/image/width=${size}${path}`,
    }
  })
  return { source, alt: altText, style: { flex: 1, aspectRatio } }
}

export const ImageBlock = ({ image }: { image: BlockImage }) => (
  <Image {...generateImageProps(image)} contentFit="contain" testID="image-block-image" />
)
