import { Pressable, StyleSheet } from 'react-native'

import {
  Button,
  RemoteSvg,
  Skeleton,
  spacing,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'

import { LiveChatServiceTimes } from './live-chat-service-times'
import { useLiveChat } from './use-live-chat'

const liveChatSkeleton: SkeletonBox[] = [{ width: '100%', height: 400, marginTop: 20 }]

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 420,
    gap: spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.jumbo,
  },
})

/** The invitation to chat. All of it can be pressed; a keyboard stops at its button only. */
export function LiveChat() {
  const { liveChatContent, liveChatServiceTimes, isLoading, handleLiveChatPress } = useLiveChat()
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={handleLiveChatPress} testID="live-chat-section">
      <Skeleton isLoading={isLoading} layout={liveChatSkeleton}>
        {liveChatContent ? (
          <View style={styles.content}>
            <View accessible accessibilityRole="image" accessibilityLabel={liveChatContent.image.altText}>
              <RemoteSvg uri={liveChatContent.image.url} size={140} />
            </View>
            <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
              {liveChatContent.title}
            </Text>
            <Text textAlign="center">{liveChatContent.body}</Text>
            <Button label={liveChatContent.button.label} fullWidth={false} onPress={handleLiveChatPress} />
            {liveChatServiceTimes ? (
              <LiveChatServiceTimes liveChatServiceTimes={liveChatServiceTimes} />
            ) : null}
          </View>
        ) : null}
      </Skeleton>
    </Pressable>
  )
}
