import type { BaseProduct } from '@/api/contract/product'
import { colours, RadioCard, Stack, Text, View } from '@/components/design-system'
import { productVariantOptions } from '@/features/product/components/product-variant-selector/use-product-variant-selector'

type MultiLevelProductVariantSelectorProps = {
  productData: BaseProduct
  selectedVariantId: string | null
  selectedTopLevelLabel: string | undefined
  onPetTypePress: (label: string) => void
  onWeightPress: (id: string | null) => void
  petTypeError: string | undefined
  petWeightError: string | undefined
}

type Card = { label: string; selected: boolean; disabled?: boolean; onPress: () => void }

const Level = ({
  title,
  cards,
  error,
  testID,
}: {
  title: string
  cards: Card[]
  error?: string | undefined
  testID: string
}) => (
  <Stack spacing="md">
    <Text variant="subheading" medium>
      {title}
    </Text>
    <View
      row
      wrap
      justifyContent="space-between"
      role="radiogroup"
      accessibilityLabel={title}
      testID={testID}
      rowGap="md"
    >
      {cards.map(({ label, ...card }) => (
        <View key={label} width="48.5%">
          <RadioCard
            {...card}
            useStrikethrough
            accessibilityLabel={label}
            selectionColor={colours.neutral.black.value}
          >
            <Text>{label}</Text>
          </RadioCard>
        </View>
      ))}
    </View>
    {error ? (
      <Text variant="caption" color={colours.error.base.value}>
        {error}
      </Text>
    ) : null}
  </Stack>
)

/** First the kind of pet, then the weights that its treatments are made for. */
export function MultiLevelProductVariantSelector({
  productData,
  selectedVariantId,
  selectedTopLevelLabel,
  onPetTypePress,
  onWeightPress,
  petTypeError,
  petWeightError,
}: MultiLevelProductVariantSelectorProps) {
  const top = productData.itemSelectors[0]
  const bands = productVariantOptions(productData)[1]
  const offered = bands?.selectorValues.filter(({ applicableTo }) =>
    applicableTo?.includes(selectedTopLevelLabel ?? ''),
  )
  return (
    <Stack spacing="xxl">
      {top ? (
        <Level
          title={top.key}
          testID="top-level-data-container"
          error={petTypeError}
          cards={top.selectorValues.map(({ label }) => ({
            label,
            selected: label === selectedTopLevelLabel,
            onPress: () => onPetTypePress(label),
          }))}
        />
      ) : null}
      {bands && offered?.length ? (
        <Level
          title={bands.key}
          testID="secondary-level-data-container"
          error={petWeightError}
          cards={offered.map(({ label, productId, isInStock }) => ({
            label,
            selected: productId === selectedVariantId,
            disabled: !isInStock,
            onPress: () => onWeightPress(productId ?? null),
          }))}
        />
      ) : null}
    </Stack>
  )
}
