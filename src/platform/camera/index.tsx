import './barcode-reader'

import { CameraView, useCameraPermissions, type BarcodeType } from 'expo-camera'
import type { StyleProp, ViewStyle } from 'react-native'

export { useCameraPermissions }

const barcodeTypes: BarcodeType[] = [
  'code128',
  'code39',
  'code93',
  'codabar',
  'ean13',
  'ean8',
  'itf14',
  'upc_e',
  'qr',
  'pdf417',
  'aztec',
  'datamatrix',
]
const settings = { barcodeTypes }

type BarcodeCameraProps = {
  onRead: (value: string) => void
  /** There is no camera, or it doesn't start. */
  onUnavailable: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** What the back camera sees. It reports every code in sight, again and again. */
export const BarcodeCamera = ({ onRead, onUnavailable, style, testID }: BarcodeCameraProps) => (
  <CameraView
    testID={testID}
    facing="back"
    barcodeScannerSettings={settings}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onUnavailable}
    style={style}
  />
)
