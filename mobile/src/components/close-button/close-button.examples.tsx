/*
 * Shows the cross with a spoken label and a handler that does nothing.
 */
import { CloseButton } from './close-button'

export default [
  { name: 'plain', element: <CloseButton accessibilityLabel="Close" onPress={() => undefined} /> },
]
