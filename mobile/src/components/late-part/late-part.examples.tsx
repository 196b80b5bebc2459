import { LoadFailure } from './late-part'

export default [{ name: 'that couldn’t be loaded', element: <LoadFailure onRetry={() => undefined} /> }]
