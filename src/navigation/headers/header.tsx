import type { ReactNode, Ref } from 'react'
import type { TextInputInstance } from 'react-native'

import { colours, columnWidths, Icon, SearchBar, useIsLow, View } from '@/components/design-system'

import { HeaderButton } from './header-button'
import { useHeader } from './use-header'

export type HeaderProps = {
  leftIconComponent?: ReactNode
  /** Shows a back chevron. */
  onBackPress?: () => void
  rightIconComponent?: ReactNode
  showSearchBar?: boolean
  searchInputRef?: Ref<TextInputInstance>
  /** Takes the place of the logo. */
  logoIcon?: ReactNode
  searchLoading?: boolean
}

/** The app's one header bar. Every header puts its controls into it. */
export function Header({
  leftIconComponent,
  onBackPress,
  rightIconComponent,
  showSearchBar = false,
  searchInputRef,
  logoIcon,
  searchLoading = false,
}: HeaderProps) {
  const { t, topSafeArea, screenWidth, searchValue, ...search } = useHeader()
  const barWidth = Math.min(screenWidth, columnWidths.shop)
  const isSearchInBar = useIsLow() && showSearchBar
  return (
    <View bgColor={colours.neutral.white.value} role="banner">
      <View height={topSafeArea} />
      <View borderColor={colours.neutral.smoke.value} borderBottomWidth={1}>
        <View height={60} width={barWidth} alignSelf="center" row centerV paddingHorizontal="md">
          {isSearchInBar ? null : (
            <View absolute top={0} bottom={0} left={barWidth / 2 - 10} centerV style={passThrough}>
              <View
                accessible
                accessibilityRole="image"
                accessibilityLabel={t('Accessibility.tovenwickLogo')}
              >
                {logoIcon ?? (
                  <Icon name="TovenwickLogoLandscape" width={80} height={32} testID="header-tovenwick-logo" />
                )}
              </View>
            </View>
          )}
          <View row centerV noWrap gap="md">
            {onBackPress ? (
              <HeaderButton
                icon="ChevronLeftOutline"
                label={t('Accessibility.navigateBack')}
                onPress={onBackPress}
                testID="header-back-icon"
              />
            ) : null}
            {leftIconComponent}
          </View>
          <View absolute top={0} bottom={0} right={12} centerV>
            {rightIconComponent}
          </View>
        </View>
        {showSearchBar ? (
          <View
            width={barWidth}
            alignSelf="center"
            paddingHorizontal="md"
            paddingBottom="md"
            style={isSearchInBar && searchInBar}
          >
            <SearchBar
              testID="header-search-bar"
              accessibilityLabel={t('Header.searchTovenwick')}
              placeholder={t('Header.searchTovenwick')}
              placeholderTextColor={colours.neutral.silver.value}
              value={searchValue}
              loading={searchLoading}
              textInputRef={searchInputRef}
              onChangeText={search.onChangeText}
              {...search.whenEntered}
              onClearPress={search.onClearPress}
              onSubmitEditing={() => void search.onSubmit()}
            />
          </View>
        ) : null}
      </View>
    </View>
  )
}

// The logo's box lies over the bar; the controls under it stay within reach.
const passThrough = { pointerEvents: 'none' } as const

/** Where a window is low, the field lies in the logo's place, between the buttons. */
const searchInBar = {
  marginTop: -51,
  paddingLeft: 100,
  paddingRight: 76,
  paddingBottom: 9,
  pointerEvents: 'box-none',
} as const
