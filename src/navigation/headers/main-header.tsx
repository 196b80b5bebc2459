import { getHeaderTitle } from '@react-navigation/elements'
import { DrawerActions } from '@react-navigation/native'
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { colours, Icon, spacing, spokenName, Text, View, type IconName } from '@/components/design-system'
import { useBasketCount } from '@/features/basket/use-basket-count'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

import { Header, type HeaderProps } from './header'

type MainHeaderProps = NativeStackHeaderProps &
  Pick<HeaderProps, 'searchLoading' | 'searchInputRef'> & {
    /** Each takes the place of a button, even when it draws nothing. */
    leftIconComponent?: ReactNode
    rightIconComponent?: ReactNode
  }

const searchable = ['HomeScreen', 'SearchResults', 'ExploreScreen', 'ProductDetails']

type LabelledIconProps = {
  icon: IconName
  color: string
  text: string
  label: string
  badge?: string
  testID: string
  onPress: () => void
  /** Something else takes its place; it stays ready, so that it is back at once. */
  isHidden: boolean
}

function LabelledIcon({ icon, color, text, label, badge, testID, onPress, isHidden }: LabelledIconProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spokenName(text, badge ? `${badge}, ${label}` : label)}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, isHidden && styles.hidden]}
    >
      <Text variant="legal" medium color={colours.brand.dark.value} maxFontSizeMultiplier={1.25}>
        {/* Apart from the badge's number, when both are read as one. */}
        {`${text} `}
      </Text>
      <View aria-hidden>
        <Icon name={icon} width={22} height={22} color={color} badgeLabel={badge} />
      </View>
    </Pressable>
  )
}

/** The header of the shopping screens: the menu on the left, the basket on the right. */
export function MainHeader({
  navigation,
  route,
  options,
  back,
  leftIconComponent,
  rightIconComponent,
  searchLoading,
  searchInputRef,
}: MainHeaderProps) {
  const { t } = useTranslation()
  const isSignedIn = useIsSignedIn()
  const open = useOpen()
  const count = useBasketCount()

  return (
    <Header
      leftIconComponent={
        <>
          <LabelledIcon
            isHidden={leftIconComponent !== undefined}
            testID="left-icon-component"
            icon={isSignedIn ? 'AccountFill' : 'AccountOutline'}
            color={isSignedIn ? colours.brand.base.value : colours.brand.dark.value}
            text={t(isSignedIn ? 'Header.account' : 'Header.signIn')}
            label={t('Header.A11y.openSideMenu')}
            onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
          />
          {leftIconComponent}
        </>
      }
      rightIconComponent={
        <>
          <LabelledIcon
            isHidden={rightIconComponent !== undefined}
            testID="right-icon-component"
            icon="BasketOutline"
            color={colours.brand.dark.value}
            text={t('Header.basket')}
            label={t('Accessibility.navigateToYourBasket')}
            badge={count ? String(count) : undefined}
            onPress={() => open('Basket')}
          />
          {rightIconComponent}
        </>
      }
      showSearchBar={searchable.includes(getHeaderTitle(options, route.name))}
      // From the sign-in screen's successor there is no way back to it.
      onBackPress={back?.title && back.title !== 'LoginScreen' ? navigation.goBack : undefined}
      searchLoading={searchLoading}
      searchInputRef={searchInputRef}
    />
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    height: 50,
    // The word first, as it is spoken.
    flexDirection: 'column-reverse',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingBottom: 2,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  hidden: { display: 'none' },
})
