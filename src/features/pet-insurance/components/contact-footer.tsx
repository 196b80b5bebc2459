import { colours, PhoneNumber, Text } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { Trans } from '@/i18n/trans'
import { PHONE_NUMBER_PETPLAN } from '@/platform/config/insurance-links'

/** Invites to call, where the page had no answer. */
export const ContactFooter = ({ title }: { title: string }) => (
  <Band colour={colours.flavours['off-white'].value}>
    <Heading>{title}</Heading>
    <Text variant="subheading" medium>
      <Trans
        i18nKey="PetPlan.FaqContent.contactDetails"
        components={{
          Bold: <PhoneNumber phoneNumber={PHONE_NUMBER_PETPLAN} variant="subheading" underline={false} />,
        }}
      />
    </Text>
  </Band>
)
