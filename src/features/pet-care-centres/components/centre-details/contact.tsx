import { InfoSection, PhoneNumber, Text, TextLink, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'

type ContactProps = { contactNumber: string | undefined; emergencyContactUrl?: string | undefined }

/** How to reach a part of a centre; nothing when no way is known. */
export function Contact({ contactNumber, emergencyContactUrl }: ContactProps) {
  const { t } = useTranslation()
  if (!contactNumber && !emergencyContactUrl) return null
  return (
    <InfoSection icon="CallOutline" label={t('PetCareCentre.accordion.contactTitle')}>
      {contactNumber ? <PhoneNumber phoneNumber={contactNumber} underline /> : null}
      {emergencyContactUrl ? (
        <View marginTop={contactNumber ? 'lg' : undefined}>
          <Text>
            <Trans
              i18nKey="PetCareCentre.accordion.emergencyLink"
              components={{
                UnderlineLink: <TextLink bold onPress={() => openPage(emergencyContactUrl)} />,
              }}
            />
          </Text>
        </View>
      ) : null}
    </InfoSection>
  )
}
