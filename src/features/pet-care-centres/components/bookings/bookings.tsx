import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import { ScrollView, useWindowDimensions, type ScrollViewInstance } from 'react-native'

import type { BookingsNavigationCard } from '@/api/contract/content'
import { Boundary } from '@/components/boundary/boundary'
import {
  colours,
  columnWidths,
  Image,
  ProgressCarousel,
  Skeleton,
  spacing,
  Text,
  View,
} from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { useCtaDestination } from '@/features/content/use-cta-destination'

import { BookingCard } from './booking-card'
import { bookingsSkeletonLayout } from './bookings-skeleton-layout'
import { PetCareFamilyItem } from './pet-care-family-item'
import { useBookings } from './use-bookings'

const widestCard = 360

function BookingsContent({ isAlone = false }: { isAlone?: boolean }) {
  const { title, services, isLoading, hasFailed, retry, selectedOption, select, highestLogoHeight } =
    useBookings()
  const { handleButtonPress } = useCtaDestination()
  const { width } = useWindowDimensions()
  const { logo, cards = [] } = selectedOption ?? {}
  const [firstCard, ...otherCards] = cards

  const renderCard = ({ tag, heading, description, callToAction }: BookingsNavigationCard) => (
    <Boundary>
      <BookingCard
        tag={tag}
        heading={heading}
        description={description}
        button={callToAction?.title}
        onPress={() => handleButtonPress(callToAction?.destination)}
      />
    </Boundary>
  )

  return (
    <Skeleton
      isLoading={isLoading}
      layout={bookingsSkeletonLayout}
      containerStyle={{ backgroundColor: 'transparent' }}
    >
      {hasFailed && isAlone ? <LoadingFailed onRetry={retry} /> : null}
      {title ? (
        <Text
          type="brand"
          variant="heading_1"
          textAlign="center"
          accessibilityRole="header"
          style={{ marginTop: 40, marginBottom: 32, marginHorizontal: 16 }}
        >
          {title}
        </Text>
      ) : null}
      {services.length ? (
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{
            flexGrow: 1,
            justifyContent: 'center',
            gap: width < columnWidths.form ? 0 : 24,
          }}
        >
          {services.map((service, index) => (
            <PetCareFamilyItem
              key={index}
              option={service}
              isSelected={service.label === selectedOption?.label}
              onPress={() => select(service)}
            />
          ))}
        </ScrollView>
      ) : null}
      {logo ? (
        // As high for every service, so that the cards stay where they are.
        <View center height={highestLogoHeight} marginTop="jumbo">
          <Image
            source={{ uri: logo.url }}
            style={{ width: logo.width, height: logo.height }}
            contentFit="contain"
          />
        </View>
      ) : null}
      {firstCard && !otherCards.length ? (
        <View column="form" marginTop="xl" paddingHorizontal="xxl">
          {renderCard(firstCard)}
        </View>
      ) : null}
      {otherCards.length ? (
        <View marginTop="xl" paddingLeft="md">
          <ProgressCarousel
            key={selectedOption?.label}
            items={cards}
            renderItem={({ item }) => renderCard(item)}
            peepSize={spacing.xxl}
            fixedWidth={width > 2 * widestCard ? widestCard : undefined}
          />
        </View>
      ) : null}
    </Skeleton>
  )
}

/** What can be booked. It scrolls by itself when it is given a name for that, or else with its host. */
export function Bookings({ scrollViewTestID }: { scrollViewTestID?: string }) {
  const scroller = useRef<ScrollViewInstance>(null)
  useScrollToTop(scroller)
  if (!scrollViewTestID) return <BookingsContent />
  return (
    <ScrollView
      ref={scroller}
      testID={scrollViewTestID}
      style={{ flex: 1, backgroundColor: colours.flavours['off-white'].value }}
      contentContainerStyle={{ paddingBottom: 40 }}
    >
      <BookingsContent isAlone />
    </ScrollView>
  )
}
