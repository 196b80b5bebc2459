/*
 * Lists tick boxes with counts in a scrolling area of limited height, with an optional search
 * above it. The search text is the only state here; the ticks belong to the owner, who passes them
 * in with each box. Typing changes the text, which filters the boxes on the next drawing, and an
 * empty result can show a message.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'

import { CheckBoxWithCount, type CheckBoxWithCountProps } from '../check-box-with-count/check-box-with-count'
import { SearchBar } from '../search-bar/search-bar'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type CheckBoxListProps = {
  /** Each needs a text label and an `accessibilityLabel` of its own. */
  checkBoxList: CheckBoxWithCountProps[]
  showSearch?: boolean | undefined
  searchPlaceholder?: string | undefined
  searchNoResultsMessage?: string | undefined
}

export function CheckBoxList({
  checkBoxList,
  showSearch = false,
  searchPlaceholder,
  searchNoResultsMessage,
}: CheckBoxListProps) {
  const [search, setSearch] = useState('')
  // An empty search matches every text label, since each string includes the empty one. A label
  // that isn't a string is dropped even then. Both sides are lowered, so "CLOVER" finds
  // "Cloverpaw".
  const shown = checkBoxList.filter(
    ({ label }) => typeof label === 'string' && label.toLowerCase().includes(search.toLowerCase()),
  )
  return (
    <View>
      {showSearch ? (
        <Stack spacing="sm">
          <SearchBar
            placeholder={searchPlaceholder}
            value={search}
            onChangeText={setSearch}
            onClearPress={() => setSearch('')}
          />
        </Stack>
      ) : null}
      <View marginVertical="sm" maxHeight={200}>
        <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
          {shown.map((checkBox) => (
            <Stack key={checkBox.accessibilityLabel} spacing="sm" marginVertical="sm">
              <CheckBoxWithCount {...checkBox} />
            </Stack>
          ))}
        </ScrollView>
      </View>
      {showSearch && shown.length === 0 && searchNoResultsMessage ? (
        <View marginVertical="sm" aria-live="polite">
          <Text bold>{searchNoResultsMessage}</Text>
        </View>
      ) : null}
    </View>
  )
}
