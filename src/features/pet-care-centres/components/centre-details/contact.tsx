import { InfoSection, PhoneNumber, Text, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

import { openPage } from '../../open-page'

type ContactProps = { contactNumber: string; emergencyContactUrl?: string | undefined }

/** How to reach a part of a centre. */
export function Contact({ contactNumber, emergencyContactUrl }: ContactProps) {
  const { t } = useTranslation()
  return (
    <InfoSection icon="CallOutline" label={t('PetCareCentre.accordion.contactTitle')}>
      <PhoneNumber phoneNumber={contactNumber} underline />
      {emergencyContactUrl ? (
        <View marginTop="lg">
          <Text>
            <Trans
              i18nKey="PetCareCentre.accordion.emergencyLink"
              components={{
                UnderlineLink: (
                  <Text
                    bold
                    underline
                    accessibilityRole="link"
                    onPress={() => openPage(emergencyContactUrl)}
                  />
                ),
              }}
            />
          </Text>
        </View>
      ) : null}
    </InfoSection>
  )
}
