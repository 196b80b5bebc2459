import { Button } from '../button/button'
import { Dialog } from '../dialog/dialog'
import { Stack } from '../stack/stack'
import { View } from '../view/view'
import { ModalProvider, useModal } from './modal-provider'

function Openers() {
  const modal = useModal()
  const ask = (cancel: boolean, isLoading = false) =>
    modal.open({
      children: (
        <Dialog
          title="Remove this address?"
          body="12 Orchard Lane, Wilmslow will be taken out of your address book."
          confirmLabel="Remove"
          onConfirm={() => modal.close()}
          cancelLabel={cancel ? 'Keep it' : undefined}
          onCancel={() => modal.close()}
          isLoading={isLoading}
        />
      ),
    })
  return (
    <Stack spacing="sm">
      <Button variant="outlined" label="Ask with two buttons" onPress={() => ask(true)} />
      <Button variant="outlined" label="Ask with one button" onPress={() => ask(false)} />
      <Button variant="outlined" label="Busy" onPress={() => ask(true, true)} />
    </Stack>
  )
}

export default [
  {
    name: 'opened by a button',
    element: (
      <View minHeight={420}>
        <ModalProvider>
          <Openers />
        </ModalProvider>
      </View>
    ),
  },
]
