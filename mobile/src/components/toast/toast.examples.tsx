import { Button } from '../button/button'
import { Stack } from '../stack/stack'
import { View } from '../view/view'
import { Toast } from './toast'
import { ToastProvider, useToast } from './toast-provider'

const stay = { open: true, autoDismissTime: 0, onDestroy: () => undefined } as const

function Opener() {
  const toast = useToast()
  return (
    <Button
      variant="outlined"
      label="Show a toast"
      onPress={() => toast.show({ message: 'Your address has been saved', variant: 'success' })}
    />
  )
}

export default [
  {
    name: 'variants',
    element: (
      <Stack spacing="sm">
        <Toast {...stay} variant="success" message="Your address has been saved" dismissable />
        <Toast {...stay} variant="warning" message="Only 2 left: we changed your quantity" dismissable />
        <Toast
          {...stay}
          variant="error"
          message="Something went wrong, please try again. If it keeps happening, call us and we will help you."
        />
      </Stack>
    ),
  },
  {
    name: 'opened by a button',
    element: (
      <View minHeight={160} justifyContent="flex-end">
        <ToastProvider>
          <Opener />
        </ToastProvider>
      </View>
    ),
  },
]
