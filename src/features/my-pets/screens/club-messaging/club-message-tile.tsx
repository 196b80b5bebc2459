import { colours, Image, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import type { ClubMessage } from './club-messages'

export function ClubMessageTile({ message: { title, validTo, image } }: { message: ClubMessage }) {
  const { t } = useTranslation()
  return (
    <View
      minHeight={200}
      overflow="hidden"
      borderRadius={8}
      borderWidth={1}
      borderColor={colours.neutral.smoke.value}
      testID="club-message-tile"
    >
      <View
        alignSelf="flex-start"
        paddingHorizontal="lg"
        paddingVertical="sm"
        bgColor={colours.brand.hover.value}
        style={{ borderTopLeftRadius: 8, borderBottomRightRadius: 8 }}
      >
        <Text variant="caption" bold color={colours.neutral.white.value}>
          {t('TovenwickClubMessages.tile.message')}
        </Text>
      </View>
      <View row flexG centerV padding="lg" gap="lg">
        <View width="45%" gap="sm">
          <Text bold>{title}</Text>
          <Text variant="caption">{t('TovenwickClubMessages.tile.validUntil', { date: validTo })}</Text>
        </View>
        <View flex>
          <Image
            source={{ uri: image.uri }}
            alt={image.alt}
            contentFit="contain"
            style={{ width: '100%', height: 120 }}
          />
        </View>
      </View>
    </View>
  )
}
