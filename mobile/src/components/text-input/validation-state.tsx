import { colours } from '../../tokens/colours'
import { Text } from '../text/text'

export type ValidationStateProps = {
  error?: string | undefined
  success?: string | undefined
  testId?: string | undefined
}

/** The message line under a field. */
export function ValidationState({
  error,
  success,
  testId = 'text-input-validation-message',
}: ValidationStateProps) {
  return (
    <Text
      variant="caption"
      color={error ? colours.error.base.value : colours.brand.base.value}
      testID={testId}
    >
      {error || success}
    </Text>
  )
}
