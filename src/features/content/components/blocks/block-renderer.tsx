import type { ComponentType } from 'react'

import { Text } from '@/components/design-system'

import { BannerBlock } from './banner-block'
import { ImageBlock } from './image-block'

/** A container of a content page. Each kind of block has fields of its own. */
export type BlockContainer = {
  blocks?: { contentLink?: { expanded?: { contentType?: string[] } & Record<string, unknown> } }[]
}

export const TextBlock = ({ mainBody }: { mainBody: string }) => <Text variant="subheading">{mainBody}</Text>

const kinds = new Map<string | undefined, ComponentType<never>>([
  ['BannerBlock', BannerBlock],
  ['ImageBlock', ImageBlock],
  ['TextBlock', TextBlock],
])

/** Draws the first block of a container. */
export function BlockRenderer({ blocks }: BlockContainer) {
  const block = blocks?.[0]?.contentLink?.expanded
  const Block = kinds.get(block?.contentType?.[1]) as ComponentType<object> | undefined
  return block && Block ? <Block {...block} /> : null
}
