import { Animated, Platform, Pressable } from 'react-native'

import { ShowMoreButton, Stack, View } from '@/components/design-system'

import { useProductShowMoreSection } from '../hooks/use-product-show-more-section'
import { DescriptionText, type DescriptionFields } from './description-text'

/** A browser would scroll a hidden link into sight, and the text before it out. */
const folded = { overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' } as const

/** The long description: its beginning, and all of it on request. */
export function ProductShowMoreSection(fields: DescriptionFields) {
  const {
    height,
    expanded,
    isReadMoreButtonVisible,
    translationStrings,
    handleShowMorePress,
    onFocus,
    onUnfolding,
    onContentHeight,
  } = useProductShowMoreSection()
  return (
    <Stack spacing="md" testID="show-more-section">
      {/* The toggle below is the control for keyboards and screen readers. */}
      <Pressable testID="pressable-container" accessible={false} tabIndex={-1} onPress={handleShowMorePress}>
        <Animated.View
          testID="product-details-animated-container"
          onFocus={onFocus}
          onLayout={onUnfolding}
          style={[{ height }, folded]}
        >
          <View
            absolute
            top={0}
            left={0}
            right={0}
            testID="product-details-description"
            onLayout={({ nativeEvent }) => onContentHeight(nativeEvent.layout.height)}
          >
            <DescriptionText {...fields} />
          </View>
        </Animated.View>
      </Pressable>
      {isReadMoreButtonVisible ? (
        <ShowMoreButton
          showIconLeft={false}
          expanded={expanded}
          translationStrings={translationStrings}
          handleShowMorePress={handleShowMorePress}
        />
      ) : null}
    </Stack>
  )
}
