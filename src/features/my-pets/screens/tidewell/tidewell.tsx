import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { Button, colours, ScrollableAvatarMenu, Text, Usp, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { addTexts } from '@/i18n/i18n'
import { tidewellPageTexts } from '@/i18n/texts/plan-pages'
import { useTranslation } from '@/i18n/use-translation'
import { config, isOn } from '@/platform/config'

import { CategoryCarousel } from './category-carousel'
import { LandingTile } from './landing-tile'
import { benefits, howToGetStartedSteps, petCategories, tidewellCommonQuestions } from './tidewell-content'
import { useTidewell } from './use-tidewell'

addTexts(tidewellPageTexts)

const { subscription, neutral, flavours } = colours

/** What repeat delivery is about. */
export function Tidewell() {
  const { t } = useTranslation()
  const { shopAll, shopCategory } = useTidewell()
  const scroller = useRef<ScrollViewInstance>(null)
  useFocusEffect(useCallback(() => scroller.current?.scrollTo({ y: 0, animated: false }), []))
  return (
    <InfoPage testID="tidewell" ref={scroller}>
      <LandingTile onShopNow={shopAll} />
      <Band noPadding centred colour={subscription.base.value}>
        <Heading color={neutral.white.value} textAlign="center">
          {t('Tidewell.PetCategoryCarousel.title')}
        </Heading>
        {/* As wide as its items, which keeps them in the middle of a wide window. */}
        <View fullWidth maxWidth={500}>
          <ScrollableAvatarMenu
            items={petCategories.map(({ label, picture, category }) => ({
              label,
              imageUri: `${config.CDN_BASE_URL}images/${picture}`,
              labelColor: neutral.white.value,
              labelType: 'brand',
              avatarItemOnPress: () => shopCategory(category),
            }))}
          />
        </View>
      </Band>
      <Band centred>
        <Heading textAlign="center">{t('Tidewell.Benefits.title')}</Heading>
        <View row fullWidth justifyContent="space-between" rowGap="xxl" style={{ flexWrap: 'wrap' }}>
          {benefits.map(({ title, body }) => (
            <View key={title} width="48%">
              <Usp heading={title} subtext={body} />
            </View>
          ))}
        </View>
        <Text variant="legal" textAlign="center">
          {t('Tidewell.Benefits.smallPrint')}
        </Text>
      </Band>
      <Band centred colour={subscription.light.value}>
        <Heading textAlign="center">{t('Tidewell.HowToGetStarted.title')}</Heading>
        {howToGetStartedSteps.map(({ title, body }) => (
          <View key={title} center gap="xxs">
            <Heading variant="heading_3" color={subscription.base.value}>
              {title}
            </Heading>
            <Text variant="subheading" medium textAlign="center">
              {body}
            </Text>
          </View>
        ))}
        <Button label="Shop now" theme="subscription" fullWidth={false} onPress={shopAll} />
      </Band>
      {isOn(config.SHOW_CATEGORY_CAROUSELS) ? (
        <>
          <CategoryCarousel category="dog" onExploreAll={() => shopCategory('Dog')} />
          <CategoryCarousel category="cat" onExploreAll={() => shopCategory('Cat')} />
        </>
      ) : null}
      <Band colour={flavours['off-white'].value}>
        <Heading textAlign="center">{t('Tidewell.CommonQuestions.title')}</Heading>
        {tidewellCommonQuestions.map(({ header, questions }) => (
          <View key={header} gap="md">
            <Heading variant="heading_3">{header}</Heading>
            <QuestionsAccordion accordionData={questions} />
          </View>
        ))}
      </Band>
    </InfoPage>
  )
}
