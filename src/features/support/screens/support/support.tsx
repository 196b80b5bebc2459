import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { Blocks } from '@/components/boundary/blocks'
import { Button, colours, columnOf, Skeleton, spacing, Text, View } from '@/components/design-system'
import { LoadingFailed } from '@/components/error-message/loading-failed'
import { HereToHelp } from '@/features/support/components/here-to-help/here-to-help'
import { HomeOfHelp } from '@/features/support/components/home-of-help/home-of-help'
import { LiveChat } from '@/features/support/components/live-chat/live-chat'

import { useSupport } from './hooks/use-support'
import { supportSkeleton } from './skeleton-layout'
import { CommonQuestions } from './subcomponents/common-questions/common-questions'
import { LatestOrder } from './subcomponents/latest-order'
import { WhereIsMyOrder } from './subcomponents/where-is-my-order/where-is-my-order'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.neutral.white.value },
  column: {
    ...columnOf('page'),
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xxl,
  },
})

/** A section that loads by itself, and is left out when there is nothing to show. */
const Section = ({ isLoading, children }: { isLoading: boolean; children: ReactNode }) =>
  isLoading || children ? (
    <Skeleton isLoading={isLoading} layout={supportSkeleton}>
      {children}
    </Skeleton>
  ) : null

/** Help of every kind. */
export function Support() {
  const support = useSupport()
  const { orders, commonQuestionsData, emergencyVetHelpData, homeOfHelpData } = support
  const [latest] = orders ?? []
  return (
    <ScrollView ref={support.scrollViewRef} style={styles.screen} testID="support-screen">
      <Blocks>
        <Section isLoading={support.isLoadingOrders}>
          {latest ? (
            <View style={styles.column}>
              <LatestOrder order={latest} onViewAllPress={support.orderHistoryViewAllHandler} />
            </View>
          ) : null}
        </Section>
        {support.isGuest ? <WhereIsMyOrder /> : null}
        {support.hasFailed ? <LoadingFailed onRetry={support.retry} /> : null}
        <Section isLoading={support.isLoadingCommonQuestions}>
          {commonQuestionsData ? (
            <View style={styles.column}>
              <CommonQuestions
                data={commonQuestionsData}
                itemRefs={support.itemRefs}
                onSectionToggle={support.onSectionToggle}
              />
            </View>
          ) : null}
        </Section>
        <Section isLoading={support.isLoadingEmergencyVet}>
          {emergencyVetHelpData ? (
            <View centerH style={[styles.column, { gap: spacing.lg }]}>
              <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
                {emergencyVetHelpData.title}
              </Text>
              <Button
                label={emergencyVetHelpData.buttonText}
                fullWidth={false}
                onPress={support.handleCallNowPress}
              />
            </View>
          ) : null}
        </Section>
        <Section isLoading={support.isLoadingHomeOfHelp}>
          {homeOfHelpData ? (
            <HomeOfHelp content={homeOfHelpData} onSupportLinkPress={support.handleSupportLinkPress} />
          ) : null}
        </Section>
        <LiveChat />
        <HereToHelp />
      </Blocks>
    </ScrollView>
  )
}
