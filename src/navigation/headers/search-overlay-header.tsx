import { useIsFocused } from '@react-navigation/native'
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { useDeferredValue, useEffect, useRef } from 'react'
import { Keyboard, type TextInputInstance } from 'react-native'

import { AnimatedView, animationStyles } from '@/components/design-system'
import { setShowSearchOverlay } from '@/features/search/search-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { HeaderButton } from './header-button'
import { MainHeader } from './main-header'

/** The main header, whose buttons give way to a cross while the search suggestions are open. */
export function SearchOverlayHeader(props: NativeStackHeaderProps) {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  // The buttons follow the screen, which is what the shopper looks at.
  const isOpen = useDeferredValue(useAppSelector((state) => state.search.showSearchOverlay))
  const searchLoading = useAppSelector((state) => state.search.headerLoading)
  const searchInputRef = useRef<TextInputInstance>(null)
  const isFocused = useIsFocused()

  useEffect(() => {
    // Screens below this one show the same state: only the one in front may take the focus.
    if (isOpen && isFocused) searchInputRef.current?.focus()
  }, [isOpen, isFocused])

  if (!isOpen) return <MainHeader {...props} searchLoading={searchLoading} searchInputRef={searchInputRef} />

  const close = () => {
    dispatch(setShowSearchOverlay(false))
    Keyboard.dismiss()
  }
  return (
    <MainHeader
      {...props}
      searchLoading={searchLoading}
      searchInputRef={searchInputRef}
      leftIconComponent={<></>}
      rightIconComponent={
        <AnimatedView {...animationStyles.fadeIn}>
          <HeaderButton icon="CrossOutline" label={t('Header.A11y.close')} onPress={close} />
        </AnimatedView>
      }
    />
  )
}
