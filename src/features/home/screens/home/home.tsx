import { useDeferredValue } from 'react'
import { ScrollView } from 'react-native'

import { Boundary } from '@/components/boundary/boundary'
import { colours, latePart, RemoteSvg, View, VipClubBanner } from '@/components/design-system'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'
import { loadLateTexts } from '@/i18n/late-texts'
import { useTranslation } from '@/i18n/use-translation'
import { firstDraw } from '@/platform/first-draw'

import { useHome } from './hooks/use-home'
import { SectionPlaceholder } from './subcomponents/section-placeholder'
import { TermsConditionsBanner } from './subcomponents/terms-conditions-banner'
import { WelcomeBack } from './subcomponents/welcome-back'
import { WelcomeToTovenwick } from './subcomponents/welcome-to-tovenwick'

/** Most of it lies below the first screenful. */
const MoreSections = latePart(
  async () => {
    await firstDraw
    await loadLateTexts()
    return (await import('./subcomponents/more-sections')).MoreSections
  },
  () => <SectionPlaceholder height={600} />,
)

export function Home() {
  const { t } = useTranslation()
  const { isFocused, scrollRef, isCustomer, handleVipBannerPress, ...home } = useHome()
  // Coming back builds the page anew, from the top and with fresh offers. The place that the customer leaves for is
  // shown before this one is cleared away.
  const wasFocused = useDeferredValue(isFocused)
  if (!isFocused && !wasFocused) return null
  const { tapToScanCopy, welcomeToTovenwickData } = home
  return (
    <View flex bgColor={colours.neutral.white.value} testID="home-screen">
      <SearchOverlay>
        <ScrollView ref={scrollRef} testID="home-components-wrapper">
          {isCustomer ? (
            <>
              <Boundary>
                <WelcomeBack />
              </Boundary>
              <VipClubBanner
                accessibilityLabel={t('Accessibility.tovenwickVipClubPrefix')}
                accessibilityHint={t('Accessibility.tovenwickVIPClubHint')}
                topText={tapToScanCopy.topText ?? ''}
                bottomText={tapToScanCopy.bottomText ?? ''}
                onPress={handleVipBannerPress}
                bannerImage={
                  <View
                    center
                    width={100}
                    height={63}
                    accessibilityRole="image"
                    accessibilityLabel={tapToScanCopy.imageAltText}
                  >
                    <RemoteSvg uri={tapToScanCopy.imageUri} size={100} />
                  </View>
                }
              />
            </>
          ) : (
            <Boundary>
              <WelcomeToTovenwick copy={welcomeToTovenwickData} isLoading={home.isLoading} />
            </Boundary>
          )}
          <Boundary>
            <MoreSections {...home} isCustomer={isCustomer} />
          </Boundary>
        </ScrollView>
        <TermsConditionsBanner />
      </SearchOverlay>
    </View>
  )
}
