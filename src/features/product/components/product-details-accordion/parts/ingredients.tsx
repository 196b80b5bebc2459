import type { ProductAdditives } from '@/api/contract/product'
import { colours, Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type IngredientsProps = {
  composition: string | null | undefined
  additives: ProductAdditives | null | undefined
}

const additiveFields = [
  'nutritionalAdditives',
  'sensoryAdditives',
  'technologicalAdditives',
  'analyticalAdditives',
] as const

export function Ingredients({ composition, additives }: IngredientsProps) {
  const { t } = useTranslation()
  const line = (field: keyof ProductAdditives) =>
    additives?.[field] ? (
      <Text key={field}>
        <Text bold>{`${t(`ProductDetails.${field}`)}: `}</Text>
        {additives[field]}
      </Text>
    ) : null

  return (
    <Stack spacing="md">
      {composition ? (
        <Stack spacing="xs" bgColor={colours.flavours['off-white'].value}>
          <Text variant="button" underline>
            {t('ProductDetails.composition')}
          </Text>
          <Text>{composition}</Text>
        </Stack>
      ) : null}
      {line('analyticalConstituents')}
      {additives ? (
        <Text bold underline>
          {t('ProductDetails.additives')}
        </Text>
      ) : null}
      {additiveFields.map(line)}
    </Stack>
  )
}
