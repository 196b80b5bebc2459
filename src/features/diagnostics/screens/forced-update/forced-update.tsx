import { Button, colours, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openAppStore } from '@/platform/app-store'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** All that an outdated app shows. */
export function ForcedUpdate() {
  const { t } = useTranslation()
  return (
    <View flex center padding="xxl" bgColor={colours.flavours['off-white'].value} testID="forced-update">
      <Stack spacing="lg" width="100%" maxWidth={420}>
        <Text type="brand" variant="heading_2" textAlign="center" role="heading">
          {t('ForceUpdate.title')}
        </Text>
        <Text textAlign="center">{t('ForceUpdate.message')}</Text>
        <Button
          label={t('ForceUpdate.cta')}
          fullWidth={false}
          style={{ width: '50%' }}
          onPress={() => void openAppStore().catch(logErrorToAppInsights)}
        />
      </Stack>
    </View>
  )
}
