import type { VipBarcode } from '@/features/customer/customer-slice'

export const barcodeUriOf = (barcode: VipBarcode | null | undefined) =>
  `data:image/png;base64,${barcode?.content ?? ''}`
