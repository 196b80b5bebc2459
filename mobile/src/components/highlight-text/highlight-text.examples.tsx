import { Stack } from '../stack/stack'
import { HighlightText } from './highlight-text'

export default [
  {
    name: 'match, no match',
    element: (
      <Stack spacing="sm">
        <HighlightText text="Dry dog food" query="DOG" />
        <HighlightText
          text="Grain free dry food for large senior dogs with sensitive stomachs"
          query="dry food"
        />
        <HighlightText text="Dry dog food" query="cat" />
      </Stack>
    ),
  },
]
