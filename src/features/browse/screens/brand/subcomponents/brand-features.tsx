import { ImageCard, Text, View } from '@/components/design-system'

type BrandFeaturesProps = {
  title: string
  items: { title: string; description: string; imageUrl: string; backgroundColor: string }[]
}

export const BrandFeatures = ({ title, items }: BrandFeaturesProps) => (
  <View column="page" padding="lg" gap="xl">
    <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    {items.map((item) => (
      <ImageCard key={item.title} {...item} />
    ))}
  </View>
)
