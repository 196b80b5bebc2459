import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { openPage } from '@/navigation/ways-out'
import { config } from '@/platform/config'
import { LINK_TO_GROOMING_BOOKING } from '@/platform/config/links'

export const groomingPicture = (file: string) => `${config.CDN_BASE_URL}images/grooming/${file}`

/** Where the grooming pages lead. */
export const useGrooming = () => {
  const { t } = useTranslation()
  const open = useOpen()
  return {
    t,
    logoImage: groomingPicture('grooming-logo.png'),
    openBookGrooming: () => openPage(LINK_TO_GROOMING_BOOKING),
    navigateToUpgradeServicesPage: () => open('Upgrade'),
    aboutSections: [
      {
        title: t('Grooming.AboutLinks.Who.title'),
        subHeading: t('Grooming.AboutLinks.Who.subHeading'),
        imageUri: null,
        onPress: () => open('AboutUs', { anchorTo: t('Grooming.About.Sections.WhoWeAre.title') }),
        theme: 'Tertiary',
        showLogo: true,
      },
      {
        title: t('Grooming.AboutLinks.Why.title'),
        subHeading: t('Grooming.AboutLinks.Why.subHeading'),
        imageUri: groomingPicture('grooming-main-why-us.png'),
        onPress: () => open('AboutUs', { anchorTo: t('Grooming.About.Sections.WhyChoose.title') }),
        theme: 'Primary',
        showLogo: false,
      },
    ] as const,
  }
}
