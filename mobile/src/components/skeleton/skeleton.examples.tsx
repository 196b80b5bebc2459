/*
 * Shows one loading placeholder: a full-width box 160 high, with two bars under it at 75% and 50%
 * width.
 */
import { Skeleton } from './skeleton'

export default [
  {
    name: 'a picture and two lines',
    element: (
      <Skeleton
        isLoading
        layout={[
          { width: '100%', height: 160 },
          { width: '75%', height: 20, marginTop: 16 },
          { width: '50%', height: 20, marginTop: 8 },
        ]}
      />
    ),
  },
]
