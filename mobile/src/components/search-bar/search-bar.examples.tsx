import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { SearchBar, type SearchBarProps } from './search-bar'

const Search = ({ value = '', ...props }: SearchBarProps) => (
  <Held start={value}>
    {(text, change) => (
      <SearchBar {...props} value={text} onChangeText={change} onClearPress={() => change('')} />
    )}
  </Held>
)

export default [
  {
    name: 'empty, typed, loading, error',
    element: (
      <Stack spacing="lg">
        <Search placeholder="Search for products" />
        <Search placeholder="Town or postcode" onLocationPress={() => undefined} />
        <Search value="Puppy food" />
        <Search value="Manchester" loading />
        <Search value="Atlantis" errorText="We couldn't find that place" />
      </Stack>
    ),
  },
]
