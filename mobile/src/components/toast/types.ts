export type ToastVariant = 'success' | 'warning' | 'error'
export type ToastOptions = { message: string; variant: ToastVariant; dismissable?: boolean | undefined }
export type ToastHandle = { show: (options: ToastOptions) => void }
