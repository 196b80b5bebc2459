import { useState } from 'react'

import { colours, ProgressCarousel, Text, View } from '@/components/design-system'
import { useMyNotifications } from '@/features/home/screens/home/hooks/use-my-notifications'
import { useTranslation } from '@/i18n/use-translation'

import { SectionPlaceholder } from '../section-placeholder'
import { Message } from './message'
import { MyNotificationStatusBar } from './status-bar'
import { MyNotificationsToggleButton } from './toggle-button'

const tileWidth = 327
const headingHeight = 70
/** How high the block was last: most often it comes back the same, and then nothing moves. */
const last = { height: 289 }

/** What the retailer wants to tell this customer. */
export function MyNotifications() {
  const { t } = useTranslation()
  const [expectedHeight] = useState(() => last.height)
  const { data, isLoading, showStatusBar } = useMyNotifications()
  if (isLoading) return <SectionPlaceholder height={expectedHeight} />
  return (
    <View
      bgColor={colours.neutral.white.value}
      onLayout={({ nativeEvent }) => {
        last.height = nativeEvent.layout.height
      }}
      testID="my-notifications-container"
    >
      {showStatusBar ? (
        <View height={headingHeight} justifyContent="center">
          <MyNotificationStatusBar messageCount={data.length} />
        </View>
      ) : (
        <>
          <View
            row
            centerV
            column="shop"
            height={headingHeight}
            justifyContent="space-between"
            paddingHorizontal="lg"
          >
            <Text type="brand" variant="heading_3" accessibilityRole="header">
              {t('Home.myNotifications.title')}
            </Text>
            <MyNotificationsToggleButton messageCount={data.length} />
          </View>
          <View testID="my-notifications-body">
            <ProgressCarousel
              testID="my-notifications-carousel"
              items={data}
              fixedWidth={tileWidth}
              renderItem={({ item }) => <Message message={item} />}
            />
          </View>
        </>
      )}
    </View>
  )
}
