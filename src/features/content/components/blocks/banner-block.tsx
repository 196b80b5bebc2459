import { Button, colours, Stack, Text } from '@/components/design-system'
import { useNavigateToSearch } from '@/features/search/use-navigate-to-search'

export type BannerBlockProps = { title: string; subTitle?: string; buttonText?: string; searchTerm?: string }

export function BannerBlock({ title, subTitle, buttonText, searchTerm }: BannerBlockProps) {
  const search = useNavigateToSearch()
  return (
    <Stack spacing="md" centerH padding="xxl" borderRadius={16} bgColor={colours.brand.dark.value}>
      <Text type="brand" variant="heading_2" textAlign="center" color={colours.neutral.white.value}>
        {title}
      </Text>
      {subTitle ? (
        <Text textAlign="center" color={colours.neutral.white.value}>
          {subTitle}
        </Text>
      ) : null}
      {buttonText ? <Button label={buttonText} fullWidth={false} onPress={() => search(searchTerm)} /> : null}
    </Stack>
  )
}
