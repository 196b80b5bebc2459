import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useRef } from 'react'

import { View } from '../../view/view'
import type { AlphabetSectionListProps } from '../alphabet-section-list'
import type { AlphabetSection } from '../group-words-by-letter'
import { LetterGroup } from './letter-group'
import { LetterStrip } from './letter-strip'

const Gap = () => <View height={24} />

export default function Groups<Name extends { name: string }>({
  data,
  onItemPress,
  hrefOf,
  handleScrollToIndexOverride,
}: AlphabetSectionListProps<Name>) {
  const list = useRef<FlashListRef<AlphabetSection<Name>>>(null)
  const jump = (index: number) => void list.current?.scrollToIndex({ index, animated: false })
  return (
    <View flex>
      <LetterStrip letters={data.map(({ letter }) => letter)} onPress={handleScrollToIndexOverride ?? jump} />
      <FlashList
        ref={list}
        testID="alphabet-section-list"
        data={data}
        keyExtractor={({ letter }) => letter}
        ItemSeparatorComponent={Gap}
        renderItem={({ item }) => <LetterGroup group={item} onItemPress={onItemPress} hrefOf={hrefOf} />}
      />
    </View>
  )
}
