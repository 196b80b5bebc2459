import { useEffect, useRef } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'

import { colours, Image, spacing, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band, InfoPage } from '@/components/info-page/info-page'
import { BookAppointmentBanner } from '@/features/grooming/components/book-appointment-banner'
import { HeroBanner } from '@/features/grooming/components/hero-banner'
import { groomingPicture, useGrooming } from '@/features/grooming/components/use-grooming'
import type { GroomingStackParams, RouteOf } from '@/navigation/routes'

const sections = [
  ['WhoWeAre', 'about-who-we-are.png'],
  ['WeCare', 'about-we-care.png'],
  ['WhyChoose', 'about-why-choose-us.png'],
  ['OurTraining', 'about-our-training.png'],
  ['OurSalons', 'about-our-salons.png'],
  ['OurTreatments', 'about-our-treatments.png'],
] as const

/** Scrolls to the section that the page was opened for, also when it is opened for the same one again. */
const useAnchor = (params: GroomingStackParams['AboutUs']) => {
  const scrollRef = useRef<ScrollViewInstance>(null)
  const contentRef = useRef<ViewInstance>(null)
  const anchorRef = useRef<ViewInstance>(null)
  useEffect(() => {
    if (!params?.anchorTo) return undefined
    // The page must be laid out first.
    const timer = setTimeout(() => {
      if (contentRef.current)
        anchorRef.current?.measureLayout(contentRef.current, (_x, y) =>
          scrollRef.current?.scrollTo({ y, animated: true }),
        )
    })
    return () => clearTimeout(timer)
  }, [params])
  return { scrollRef, contentRef, anchorRef }
}

/** Who the groomers are and how they work. */
export function GroomingAboutUs({ route }: { route: RouteOf<'AboutUs'> }) {
  const { t } = useGrooming()
  const { scrollRef, contentRef, anchorRef } = useAnchor(route.params)
  return (
    <InfoPage testID="grooming-about-us" ref={scrollRef}>
      <View ref={contentRef}>
        <HeroBanner
          title={t('Grooming.About.HeroBanner.title')}
          subtitle={t('Grooming.About.HeroBanner.subtitle')}
          image="grooming-about-hero.png"
        />
        <Band colour={colours.flavours['off-white'].value} gap={spacing.jumbo}>
          {sections.map(([key, picture]) => {
            const title = t(`Grooming.About.Sections.${key}.title`)
            const isAnchor = key !== 'OurTreatments' && title === route.params?.anchorTo
            return (
              <View key={key} gap="md">
                <Image
                  source={{ uri: groomingPicture(picture) }}
                  style={{ width: '100%', height: 200, borderRadius: 8 }}
                />
                <View ref={isAnchor ? anchorRef : undefined}>
                  <Heading variant="heading_3">{title}</Heading>
                </View>
                <Text>{t(`Grooming.About.Sections.${key}.content`)}</Text>
              </View>
            )
          })}
        </Band>
        <BookAppointmentBanner />
      </View>
    </InfoPage>
  )
}
