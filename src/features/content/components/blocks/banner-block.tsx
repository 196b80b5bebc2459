import { Banner, colours } from '@/components/design-system'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'

export type BannerBlockProps = { title: string; subTitle?: string; buttonText?: string; searchTerm?: string }

export function BannerBlock({ title, subTitle, buttonText, searchTerm }: BannerBlockProps) {
  const search = useNavigateToSearch()
  return (
    <Banner
      type="static"
      align="center"
      title={title}
      subHeading={subTitle}
      buttonLabel={buttonText}
      buttonOnPress={() => search(searchTerm)}
      backgroundColour={colours.brand.dark.value}
    />
  )
}
