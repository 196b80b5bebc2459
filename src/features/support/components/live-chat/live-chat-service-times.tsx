import { StyleSheet } from 'react-native'

import type { ServiceTimes } from '@/api/contract/content'
import { colours, Text, View } from '@/components/design-system'

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  days: {
    width: '50%',
    paddingRight: 8,
    paddingVertical: 2,
    borderRightWidth: 1,
    borderRightColor: colours.brand.dark.value,
  },
  times: { width: '50%', paddingLeft: 8, paddingVertical: 2 },
})

/** When somebody answers. */
export const LiveChatServiceTimes = ({ liveChatServiceTimes }: { liveChatServiceTimes: ServiceTimes }) => (
  <View fullWidth centerH testID="live-chat-service-times" gap="xxs">
    <Text variant="legal" bold textAlign="center">
      {liveChatServiceTimes.title}
    </Text>
    <View fullWidth>
      {liveChatServiceTimes.openCloseTimes?.map(({ days, times }) => (
        <View key={days} style={styles.row}>
          <View style={styles.days}>
            <Text variant="legal" textAlign="right">
              {days}
            </Text>
          </View>
          <View style={styles.times}>
            <Text variant="legal">{times}</Text>
          </View>
        </View>
      ))}
    </View>
  </View>
)
