import { lazy, Suspense, useDeferredValue } from 'react'
import { ScrollView } from 'react-native'

import { colours, RemoteSvg, View, VipClubBanner } from '@/components/design-system'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'
import { useTranslation } from '@/i18n/use-translation'

import { useHome } from './hooks/use-home'
import { Section } from './subcomponents/section'
import { SectionPlaceholder } from './subcomponents/section-placeholder'
import { TermsConditionsBanner } from './subcomponents/terms-conditions-banner'
import { WelcomeBack } from './subcomponents/welcome-back'
import { WelcomeToTovenwick } from './subcomponents/welcome-to-tovenwick'

/** Most of it lies below the first screenful. */
const MoreSections = lazy(async () => ({
  default: (await import('./subcomponents/more-sections')).MoreSections,
}))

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
      <ScrollView ref={scrollRef} testID="home-components-wrapper">
        {isCustomer ? (
          <>
            <Section>
              <WelcomeBack />
            </Section>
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
          <Section>
            <WelcomeToTovenwick copy={welcomeToTovenwickData} isLoading={home.isLoading} />
          </Section>
        )}
        <Section>
          <Suspense fallback={<SectionPlaceholder height={600} />}>
            <MoreSections {...home} isCustomer={isCustomer} />
          </Suspense>
        </Section>
      </ScrollView>
      <SearchOverlay />
      <TermsConditionsBanner />
    </View>
  )
}
