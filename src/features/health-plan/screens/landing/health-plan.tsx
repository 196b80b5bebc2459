import { Button, colours, Image, Text, View } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { Heading } from '@/components/info-page/heading'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { QuestionsAccordion } from '@/features/content/components/questions-accordion/questions-accordion'
import { addTexts } from '@/i18n/i18n'
import { healthPlanPageTexts } from '@/i18n/texts/plan-pages'
import { useTranslation } from '@/i18n/use-translation'
import { config, isOn } from '@/platform/config'

import { BackgroundImageCard } from './background-image-card'
import { faqData } from './health-plan-questions'
import { HowItWorks } from './how-it-works'
import { useHealthPlanNavigation } from './use-health-plan-navigation'

addTexts(healthPlanPageTexts)

const picture = (file: string) => `${config.CDN_BASE_URL}images/health-plan/${file}`
const benefits = ['benefit1', 'benefit2', 'benefit3', 'benefit4'] as const

/** What the monthly flea and worm treatments are about. */
export function HealthPlan() {
  const { t } = useTranslation()
  const { onShopNowPress, handleGetStartedPress, handleAlreadyAMemberPress } = useHealthPlanNavigation()
  const offWhite = colours.flavours['off-white'].value
  return (
    <InfoPage testID="health-plan">
      <Band centred colour={offWhite}>
        <Image
          source={{ uri: picture('dog-scratching-illustration.png') }}
          contentFit="contain"
          style={{ width: 260, aspectRatio: 1.43 }}
        />
        <Heading textAlign="center">{t('HealthPlan.HeroBanner.title')}</Heading>
        <HTMLText text={t('HealthPlan.HeroBanner.subtitle')} style={{ textAlign: 'center' }} />
        <Button label={t('HealthPlan.HeroBanner.shopNow')} onPress={onShopNowPress} />
      </Band>
      <Band centred>
        <Heading textAlign="center">{t('HealthPlan.Benefits.header')}</Heading>
        {benefits.map((benefit) => (
          <View key={benefit} center gap="xxs">
            <Text variant="subheading" bold textAlign="center">
              {t(`HealthPlan.Benefits.${benefit}.title`)}
            </Text>
            <Text textAlign="center">{t(`HealthPlan.Benefits.${benefit}.body`)}</Text>
          </View>
        ))}
      </Band>
      {isOn(config.SHOW_HOW_IT_WORKS_HEALTH_PLAN) ? (
        <HowItWorks onGetStarted={handleGetStartedPress} />
      ) : null}
      <Band>
        <Image
          source={{ uri: picture('importance.jpg') }}
          style={{ width: '100%', aspectRatio: 1.712, borderRadius: 10 }}
        />
        <Heading>{t('HealthPlan.HealthPlanImportance.header')}</Heading>
        <Text>{t('HealthPlan.HealthPlanImportance.body')}</Text>
        <BackgroundImageCard
          imageUri={picture('cat-green-bg.jpg')}
          header={t('HealthPlan.GetPlanBanner.header')}
          body={t('HealthPlan.GetPlanBanner.body')}
          buttonLabel={t('HealthPlan.GetPlanBanner.buttonLabel')}
          onButtonPress={handleGetStartedPress}
        />
      </Band>
      <Band colour={offWhite}>
        <Heading>{t('HealthPlan.CommonQuestions.header')}</Heading>
        <QuestionsAccordion accordionData={faqData} />
        <BackgroundImageCard
          imageUri={picture('dog-green-bg.jpg')}
          header={t('HealthPlan.AlreadyRegisteredBanner.header')}
          body={t('HealthPlan.AlreadyRegisteredBanner.body')}
          buttonLabel={t('HealthPlan.AlreadyRegisteredBanner.buttonLabel')}
          onButtonPress={handleAlreadyAMemberPress}
        />
      </Band>
    </InfoPage>
  )
}
