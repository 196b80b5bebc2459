import { StyleSheet, useWindowDimensions } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { BarcodeCamera } from '@/platform/camera'

import { barcodeScannerSheetId, useBarcodeScanner } from './use-barcode-scanner'

/** Closes with the first code that the camera reads. */
export function BarcodeScanner() {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  const scanner = useBarcodeScanner()
  return (
    <BottomSheet
      id={barcodeScannerSheetId}
      header={{ title: t('BarcodeScanner.title'), style: { marginBottom: 0 } }}
      height={height - 150}
      onPositionChange={scanner.actionSheetOnChange}
    >
      {scanner.canScan ? (
        <View flex overflow="hidden" bgColor={colours.brand.dark.value}>
          {scanner.showCamera ? (
            <BarcodeCamera
              testID="barcode-scanner"
              style={StyleSheet.absoluteFill}
              onRead={scanner.handleRead}
              onUnavailable={scanner.handleUnavailable}
            />
          ) : null}
          <View flex center style={{ pointerEvents: 'none' }}>
            <View style={styles.target} />
          </View>
        </View>
      ) : null}
      {scanner.isRefused ? (
        <View margin="lg" role="alert">
          <Text>{t('BarcodeScanner.error')}</Text>
        </View>
      ) : null}
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  target: {
    width: '80%',
    maxWidth: 360,
    aspectRatio: 1.6,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: colours.neutral.white.value,
  },
})
