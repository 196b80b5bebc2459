/*
 * Shows a title beside its icon, with the optional settings left out.
 */
import { IconWithTitle } from './icon-with-title'

export default [{ name: 'plain', element: <IconWithTitle icon="ClockOutline" title="Open until 8pm" /> }]
