import { useRef, type ComponentRef, type ReactNode } from 'react'
import { Platform, Pressable, ScrollView, StyleSheet, type View as PlatformView } from 'react-native'

import {
  AnimatedView,
  animationStyles,
  Beneath,
  colours,
  columnOf,
  durations,
  HighlightText,
  Icon,
  Presence,
  spacing,
  View,
} from '@/components/design-system'

import { useCoverSiblings } from './use-cover-siblings'
import { useSearchOverlay } from './use-search-overlay'

const slideIn = {
  ...animationStyles.fromLeft,
  transition: { type: 'timing', duration: durations.slow },
} as const

type SuggestionsProps = Omit<ReturnType<typeof useSearchOverlay>, 'showSearchOverlay'>

function Suggestions({ t, suggestions, searchTerm, handleSuggestPress, close }: SuggestionsProps) {
  const layer = useRef<ComponentRef<typeof PlatformView>>(null)
  useCoverSiblings(layer, close)
  return (
    <View ref={layer} style={styles.layer} accessibilityViewIsModal>
      <AnimatedView {...animationStyles.fadeInFadeOut} testID="search-overlay" style={styles.sheet}>
        {/* The keyboard is up: the first tap must already choose. */}
        <ScrollView
          testID="search-suggestion-list"
          accessibilityRole="list"
          keyboardShouldPersistTaps="handled"
          // An iPhone's keyboard lies over the last ones, and has no button that closes it.
          keyboardDismissMode={Platform.OS === 'ios' ? 'on-drag' : 'none'}
          contentContainerStyle={styles.column}
        >
          {suggestions.map(({ query, displayText }) => (
            <View key={query} role="listitem">
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={t('SearchOverlay.suggestion', { term: displayText })}
                onPress={() => handleSuggestPress(query)}
                style={(state) => [
                  styles.row,
                  (state.pressed || ('hovered' in state && state.hovered === true)) && styles.active,
                ]}
              >
                <AnimatedView {...slideIn} style={styles.suggestion}>
                  <Icon name="SearchOutline" width={14} height={14} color={colours.neutral.charcoal.value} />
                  <View flex>
                    <HighlightText text={displayText} query={searchTerm} />
                  </View>
                </AnimatedView>
              </Pressable>
            </View>
          ))}
        </ScrollView>
      </AnimatedView>
    </View>
  )
}

/** Lies over a screen's content while the shopper types in the header, and offers what they may be looking for. */
export function SearchOverlay({ children }: { children: ReactNode }) {
  const { showSearchOverlay, ...suggestions } = useSearchOverlay()
  return (
    <>
      <Beneath isCovered={showSearchOverlay}>{children}</Beneath>
      <Presence>{showSearchOverlay ? <Suggestions {...suggestions} /> : null}</Presence>
    </>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 10 },
  sheet: { flex: 1, backgroundColor: colours.neutral.white.value },
  // Under the field that it belongs to.
  column: { ...columnOf('shop'), paddingHorizontal: 16, paddingTop: 8 },
  row: { minHeight: 44, justifyContent: 'center', borderRadius: 8 },
  active: { backgroundColor: colours.neutral.snow.value },
  suggestion: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: 6 },
})
