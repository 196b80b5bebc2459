import { Button, HeaderSummary, Text, VideoPlayer } from '@/components/design-system'
import { useGetContentQuery } from '@/features/content/cms-legacy-api'
import { BannerBlock, type BannerBlockProps } from '@/features/content/components/blocks/banner-block'
import { BlockRenderer, type BlockContainer } from '@/features/content/components/blocks/block-renderer'
import { ImageBlock, type BlockImage } from '@/features/content/components/blocks/image-block'
import { ToolPage } from '@/features/developer/components/tool-page/tool-page'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'

type Examples = {
  'banner-block-example-1'?: BannerBlockProps
  'call-to-action-example-1'?: { buttonText: string; searchTerm: string }
  'hosted-video-block-example-1'?: { title: string; video: { url: string } }
  'image-block-example-1'?: { image: BlockImage & { url: string } }
  'simple-text-block-example-1'?: { mainBody: string }
}

/** Example blocks as the content service delivers them. */
export function CmsTesting() {
  const search = useNavigateToSearch()
  const { data: homepage } = useGetContentQuery('homepage')
  const { data: testing } = useGetContentQuery('cms-testing')
  if (!homepage || !testing) return null

  const examples = homepage as Examples
  const banner = examples['banner-block-example-1']
  const action = examples['call-to-action-example-1']
  const video = examples['hosted-video-block-example-1']
  const picture = examples['image-block-example-1']
  return (
    <ToolPage>
      <HeaderSummary heading="CMS testing" subheading="This page is used to test CMS content" />
      <BlockRenderer {...(testing['block-container-example-1'] as BlockContainer | undefined)} />
      <Text variant="subheading" testID="cms-testing-text">
        {examples['simple-text-block-example-1']?.mainBody}
      </Text>
      {picture ? <ImageBlock image={picture.image} /> : null}
      {action ? <Button label={action.buttonText} onPress={() => search(action.searchTerm)} /> : null}
      {banner ? <BannerBlock {...banner} /> : null}
      {video ? (
        <VideoPlayer
          source={video.video.url}
          thumbnailTitle={video.title}
          thumbnailUrl={picture?.image.url}
        />
      ) : null}
    </ToolPage>
  )
}
