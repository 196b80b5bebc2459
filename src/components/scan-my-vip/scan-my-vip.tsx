/*
 * Shows a button with a line of help beneath it. A press opens the scanner sheet, and the text it
 * gives back goes to `onVipScanned`. Nothing here checks the form of the number, so that is left
 * to the caller.
 */
import { Icon, Text, TextButton, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

type ScanMyVipProps = { onVipScanned: (vipNumber: string) => void }

/** Offers to read the club card's number with the camera. */
export function ScanMyVip({ onVipScanned }: ScanMyVipProps) {
  const { t } = useTranslation()
  const scan = async () => {
    // An error that `onVipScanned` throws is logged here too, just like one from the sheet.
    try {
      const value = await SheetManager.show('barcode-scanner-sheet')
      // An empty string or a result of another type ends the scan without a call.
      if (typeof value === 'string' && value) onVipScanned(value)
    } catch (error) {
      logErrorToAppInsights(error)
    }
  }
  return (
    <View>
      <TextButton
        theme="black"
        alignItems="flex-start"
        iconName="ScanOutline"
        iconProps={{ width: 25, height: 25 }}
        label={t('CommonComponents.ScanMyVip.label')}
        accessibilityLabel={t('CommonComponents.ScanMyVip.accessibilityLabel')}
        onPress={() => void scan()}
      />
      <View row centerV marginVertical="md">
        <Icon name="CardOutline" width={13} height={13} />
        <Text variant="legal" style={{ flex: 1, paddingLeft: 16 }}>
          {t('CommonComponents.ScanMyVip.help')}
        </Text>
      </View>
    </View>
  )
}
