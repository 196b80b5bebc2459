import { colours, Text, TextButton, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type ContactDetailsCardProps = {
  fullName: string
  phoneNumber: string | undefined
  emailAddress: string | undefined
  onEditPress: () => void
}

export function ContactDetailsCard({
  fullName,
  phoneNumber,
  emailAddress,
  onEditPress,
}: ContactDetailsCardProps) {
  const { t } = useTranslation()
  return (
    <View
      padding="xxl"
      borderRadius={8}
      bgColor={colours.neutral.white.value}
      gap="sm"
      testID="contact-details-card"
    >
      {fullName ? (
        <Text bold testID="contact-card-name" style={{ paddingRight: 80 }}>
          {fullName}
        </Text>
      ) : null}
      {phoneNumber ? (
        <Text variant="caption" testID="contact-card-phone-number">
          {phoneNumber}
        </Text>
      ) : null}
      <Text variant="caption" testID="contact-card-email" style={{ paddingRight: fullName ? 0 : 80 }}>
        {emailAddress}
      </Text>
      <View absolute top={24} right={24} testID="contact-card-edit-button">
        <TextButton
          theme="black"
          fullWidth={false}
          label="Edit"
          iconName="EditOutline"
          iconProps={{ width: 18, height: 18 }}
          accessibilityLabel={t('ContactDetailsCard.Accessibility.editPersonalDetails')}
          onPress={onEditPress}
        />
      </View>
    </View>
  )
}
