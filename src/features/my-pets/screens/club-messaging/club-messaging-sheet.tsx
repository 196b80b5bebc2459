import { Pressable, ScrollView } from 'react-native'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { colours, Icon, spacing, Text, View } from '@/components/design-system'
import { addTexts } from '@/i18n/i18n'
import { clubMessagesTexts } from '@/i18n/texts/my-pets'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { SheetManager } from '@/platform/sheets'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import { ClubMessageTile } from './club-message-tile'
import { fakeMessages } from './club-messages'

addTexts(clubMessagesTexts)

const id = 'my-tovenwick-club-messaging-sheet'
const white = colours.neutral.white.value

/** The messages that the club has for its member. */
export function ClubMessagingSheet() {
  const { t } = useTranslation()
  const open = useOpen()
  const handlePress = (slug: string) => {
    SheetManager.hide(id).catch(logErrorToAppInsights)
    open('ClubMessagingDetail', { slug })
  }
  return (
    <BottomSheet
      id={id}
      header={{ title: t('TovenwickClubMessages.actionSheet.heading'), fontWeight: 'bold' }}
    >
      <View row center padding="lg" bgColor={colours.neutral.black.value} gap="md">
        <Icon name="MyPets" color={white} />
        <Text color={white}>
          {t('TovenwickClubMessages.banner.youHaveMessages', { count: fakeMessages.length })}
        </Text>
      </View>
      <ScrollView contentContainerStyle={{ padding: spacing.xl, gap: spacing.lg }}>
        {fakeMessages.map((message) => (
          <Pressable key={message.slug} role="button" onPress={() => handlePress(message.slug)}>
            <ClubMessageTile message={message} />
          </Pressable>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}
