import { Alert, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** Leads back to the plans that a sign-in took out of the basket. */
export function RemovedHealthPlanItemsAlert() {
  const { t } = useTranslation()
  const open = useOpen()
  const items = useAppSelector((state) => state.basket.healthPlanAlertItems)
  if (!items.length) return null
  return (
    <View padding="lg" testID="removed-health-plan-items-alert-container">
      <Alert theme="warning" iconName="InfoOutline">
        <Stack flexS spacing="sm" marginLeft="lg">
          <Text variant="caption">{t('Basket.RemovedHealthPlanItemsAlert.description')}</Text>
          {items.map(({ basketItemId, baseProductId, name }) => (
            <Text
              key={basketItemId}
              variant="caption"
              bold
              underline
              accessibilityRole="link"
              onPress={() => open('ProductDetails', { baseProductId })}
            >
              {name}
            </Text>
          ))}
        </Stack>
      </Alert>
    </View>
  )
}
