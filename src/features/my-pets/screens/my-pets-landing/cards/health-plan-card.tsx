import { Image, MessageTile, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { config } from '@/platform/config'

import { BannerLink } from './banner-link'

const illustration = `${config.CDN_BASE_URL}images/my-pets-landing-heath-plan-image.png`

/** The way to the health plans. */
export function HealthPlanCard() {
  const { t } = useTranslation()
  const open = useOpen()
  const title = t('MyPetsLandingScreen.HealthPlanCard.title')
  const subTitle = t('MyPetsLandingScreen.HealthPlanCard.subtitle')
  return (
    <BannerLink
      title={title}
      description={subTitle}
      destination="health plan"
      onPress={() => open('HealthPlanScreen')}
      testID="health-plan-card"
    >
      <View overflow="hidden" borderRadius={8}>
        <MessageTile
          variant="large image"
          theme="Tertiary"
          title={title}
          subTitle={subTitle}
          buttonText={t('MyPetsLandingScreen.HealthPlanCard.buttonText')}
          hideClose
          isFullWidth
        />
        <Image
          source={{ uri: illustration }}
          contentFit="contain"
          contentPosition="top"
          style={{ position: 'absolute', top: 0, right: -40, width: 270, height: 370 }}
        />
      </View>
    </BannerLink>
  )
}
