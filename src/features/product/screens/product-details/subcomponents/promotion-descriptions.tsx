import type { PromotionDescription } from '@/api/contract/product'
import { colours, Text, View } from '@/components/design-system'

type PromotionDescriptionsProps = { promotionDescriptions?: PromotionDescription[] | null | undefined }

export const PromotionDescriptions = ({ promotionDescriptions }: PromotionDescriptionsProps) => (
  <View>
    {promotionDescriptions?.map(({ description }) => (
      <View key={description} marginBottom="xs">
        <Text variant="caption" underline color={colours.promotion.base.value}>
          {description}
        </Text>
      </View>
    ))}
  </View>
)
