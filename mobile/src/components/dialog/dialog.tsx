import { Button } from '../button/button'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'
import { dialogTitleId } from './parts/title-id'

export type DialogProps = {
  title: string
  body: string
  confirmLabel: string
  onConfirm: () => void
  cancelLabel?: string | undefined
  onCancel?: (() => void) | undefined
  isLoading?: boolean | undefined
  testID?: string | undefined
}

/** What the modal asks: a title, a message and one or two buttons. Its owner closes the modal. */
export function Dialog({
  title,
  body,
  confirmLabel,
  onConfirm,
  cancelLabel,
  onCancel,
  isLoading = false,
  testID,
}: DialogProps) {
  return (
    <Stack spacing="sm" testID={testID}>
      <Text variant="subheading" bold accessibilityRole="header" nativeID={dialogTitleId}>
        {title}
      </Text>
      <Text selectable>{body}</Text>
      <View row justifyContent="space-between" marginTop="lg">
        {onCancel && cancelLabel ? (
          <View flex marginRight="lg">
            <Button
              variant="outlined"
              label={cancelLabel}
              accessibilityLabel={cancelLabel}
              onPress={onCancel}
            />
          </View>
        ) : null}
        <View flex>
          <Button
            label={confirmLabel}
            accessibilityLabel={confirmLabel}
            onPress={onConfirm}
            loading={isLoading}
          />
        </View>
      </View>
    </Stack>
  )
}
