import { Platform, Pressable, StyleSheet } from 'react-native'

import type { ContactOption, ServiceTimes } from '@/api/contract/content'
import { Button, RemoteSvg, spacing, Text, View } from '@/components/design-system'
import { useCtaDestination } from '@/features/content/use-cta-destination'
import { openPage } from '@/navigation/ways-out'

import { LiveChatServiceTimes } from '../live-chat/live-chat-service-times'

type HereToHelpItem = ContactOption & { extra?: { liveChat: { serviceTimes: ServiceTimes } } }

const liveChat = 'navigation/live-chat'
/** A browser knows no buttons of their own kind for pictures. */
const imageButton = Platform.OS === 'web' ? 'button' : 'imagebutton'

const styles = StyleSheet.create({
  content: { gap: spacing.lg, paddingHorizontal: spacing.lg, paddingBottom: spacing.xxl },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  link: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})

/** One way to reach us. */
export function HereToHelpAccordionContent({ accordionItem }: { accordionItem: HereToHelpItem }) {
  const { handleButtonPress } = useCtaDestination()
  const { content, socialProviders, address, extra } = accordionItem
  const isLiveChat = content.buttonLink === liveChat
  const textAlign = content.image ? 'center' : 'left'
  return (
    <View alignItems={content.image ? 'center' : 'flex-start'} style={styles.content}>
      {content.image ? (
        <View accessible accessibilityRole="image" accessibilityLabel={content.image.altText}>
          <RemoteSvg uri={content.image.url} size={30} />
        </View>
      ) : null}
      <Text variant="subheading" semiBold textAlign={textAlign}>
        {content.title}
      </Text>
      <Text textAlign={textAlign}>{content.bodyText}</Text>
      <Button
        size="small"
        fullWidth={isLiveChat}
        style={!content.image && { alignSelf: 'flex-start' }}
        label={content.buttonLabel}
        onPress={() => handleButtonPress(content.buttonLink)}
      />
      {socialProviders ? (
        <>
          <Text bold>{socialProviders.introText}</Text>
          <View style={styles.links}>
            {socialProviders.links?.map(({ name, altText, value, iconUrl }) => (
              <Pressable
                key={name}
                accessibilityRole={imageButton}
                accessibilityLabel={altText}
                onPress={() => openPage(value)}
                testID="here-to-help-accordion-content-button"
                style={({ pressed }) => [styles.link, pressed && { opacity: 0.6 }]}
              >
                <RemoteSvg uri={iconUrl} size={36} />
              </Pressable>
            ))}
          </View>
        </>
      ) : null}
      {address ? (
        <View>
          <Text bold>{address.introText}</Text>
          {address.addressLines?.map((line) => (
            <Text key={line}>{line}</Text>
          ))}
        </View>
      ) : null}
      {isLiveChat && extra ? (
        <LiveChatServiceTimes liveChatServiceTimes={extra.liveChat.serviceTimes} />
      ) : null}
    </View>
  )
}
