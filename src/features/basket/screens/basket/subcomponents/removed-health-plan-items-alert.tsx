import { Alert, Stack, Text, TextLink, View } from '@/components/design-system'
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
            <TextLink
              key={basketItemId}
              variant="caption"
              bold
              onPress={() => open('ProductDetails', { baseProductId })}
            >
              {name}
            </TextLink>
          ))}
        </Stack>
      </Alert>
    </View>
  )
}
