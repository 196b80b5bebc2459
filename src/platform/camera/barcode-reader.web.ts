import { setZXingModuleOverrides } from 'barcode-detector'
import { Asset } from 'expo-asset'
import reader from 'zxing-wasm/reader/zxing_reader.wasm'

// Browsers without a reader of their own take this one, which else comes from a server of its makers.
const { uri } = Asset.fromModule(reader)
setZXingModuleOverrides({
  locateFile: (name: string, folder: string) => (name.endsWith('.wasm') ? uri : folder + name),
})
