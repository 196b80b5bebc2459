import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'

import { Boundary } from '@/components/boundary/boundary'
import {
  Accordion,
  colours,
  columnOf,
  Skeleton,
  spacing,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'

import { HereToHelpAccordionContent } from './here-to-help-accordion-content'
import { useHereToHelp } from './use-here-to-help'

const hereToHelpSkeleton: SkeletonBox[] = [{ width: '100%', height: 300, marginTop: spacing.sm }]

const background = colours.neutral.white.value
const corner = 8

const styles = StyleSheet.create({
  panel: { backgroundColor: colours.brand.dark.value, padding: spacing.lg, paddingBottom: spacing.jumbo },
  inner: columnOf('form'),
  heading: { alignSelf: 'center', marginVertical: spacing.lg },
  header: {
    backgroundColor: background,
    paddingHorizontal: spacing.lg,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
  },
  closedHeader: { borderBottomLeftRadius: corner, borderBottomRightRadius: corner },
  content: {
    backgroundColor: background,
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
  },
})

/** The ways to reach us, one open at a time. */
export function HereToHelp() {
  const { data, isLoading, serviceTimesData } = useHereToHelp()
  const { fontScale } = useWindowDimensions()
  const [expanded, setExpanded] = useState<Record<string, boolean>>({})
  if (!data && !isLoading) return null
  const extra = serviceTimesData && { liveChat: { serviceTimes: serviceTimesData.items } }
  return (
    <View style={styles.panel} testID="here-to-help">
      <Skeleton
        isLoading={isLoading}
        layout={hereToHelpSkeleton}
        containerStyle={{ backgroundColor: 'transparent' }}
      >
        {data ? (
          <View style={styles.inner}>
            <Text
              type="brand"
              variant="heading_2"
              textAlign="center"
              numberOfLines={2}
              color={colours.neutral.white.value}
              accessibilityRole="header"
              style={[styles.heading, { maxWidth: fontScale > 1 ? 300 : 200 }]}
            >
              {data.title}
            </Text>
            <Accordion
              showDividers={false}
              onExpandedStateChange={setExpanded}
              contentContainerStyles={styles.content}
              data={data.accordionElements.map((item) => ({
                label: item.title,
                labelType: 'brand',
                isBold: false,
                expandedIndicator: 'chevron',
                iconUrl: item.image?.url,
                headerIconColour: colours.brand.base.value,
                headerIconSize: spacing.jumbo,
                headerStyles: [styles.header, !expanded[item.title] && styles.closedHeader],
                renderContent: () => (
                  <Boundary>
                    <HereToHelpAccordionContent accordionItem={{ ...item, extra }} />
                  </Boundary>
                ),
              }))}
            />
          </View>
        ) : null}
      </Skeleton>
    </View>
  )
}
