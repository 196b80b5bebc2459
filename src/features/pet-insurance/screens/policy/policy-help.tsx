import { colours, Icon, PhoneNumber, Text, TextLink, View } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import * as links from '@/platform/config/insurance-links'

const claimForms = [
  ['vetFees', links.CLAIM_FORM_VET_FEES],
  ['deathOfPet', links.CLAIM_FORM_DEATH],
  ['lossByTheft', links.CLAIM_FORM_LOSS],
  ['boardingFees', links.CLAIM_FORM_BOARDING_FEES],
  ['holidayCancellation', links.CLAIM_FORM_HOLIDAY_CANCELLATION],
  ['petTravel', links.CLAIM_FORM_PET_TRAVEL],
  ['preAuthorisation', links.CLAIM_FORM_PRE_AUTHORISATION],
] as const

const policies = [
  ['classic', links.POLICY_CLASSIC],
  ['premierDogCat', links.POLICY_PREMIER_CAT_AND_DOG],
  ['premierRabbit', links.POLICY_RABBIT],
] as const

const steps = [1, 2, 3, 4] as const
const text = 'PetPlan.PolicyContent.accordion'
const green = colours.brand.base.value

function DocumentLinks({ documents }: { documents: readonly (readonly [title: string, address: string])[] }) {
  const { t } = useTranslation()
  return documents.map(([title, address]) => (
    <View key={title} row centerV gap="md">
      <Icon
        name="ShareOutline"
        width={18}
        height={18}
        color={green}
        style={{ transform: [{ rotate: '180deg' }] }}
      />
      <TextLink bold color={green} style={{ flexShrink: 1 }} onPress={() => openPage(address)}>
        {t(`${text}.links.${title}`)}
      </TextLink>
    </View>
  ))
}

/** A text that ends in the number to call, whichever one the build is given. */
const TextWithNumber = ({ i18nKey }: { i18nKey: TextKey }) => (
  <Text>
    <Trans
      i18nKey={i18nKey}
      components={{
        Bold: <PhoneNumber phoneNumber={links.PHONE_NUMBER_PETPLAN} bold underline={false} />,
      }}
    />
  </Text>
)

export function ClaimHelp() {
  const { t } = useTranslation()
  return (
    <View gap="lg">
      <Text variant="subheading" bold>
        {t(`${text}.claimsForms`)}
      </Text>
      <Text>{t(`${text}.claimsFormsSubtext`)}</Text>
      <DocumentLinks documents={claimForms} />
      <Text variant="subheading" bold>
        {t(`${text}.howDoesTheClaims`)}
      </Text>
      {steps.map((step) => (
        <View key={step}>
          <Text variant="subheading" color={green}>
            {t(`${text}.step${step}Title`)}
          </Text>
          <TextWithNumber i18nKey={`${text}.step${step}Content`} />
        </View>
      ))}
    </View>
  )
}

export const DiscussPolicy = () => <TextWithNumber i18nKey={`${text}.discussContent`} />

export function PolicyWording() {
  const { t } = useTranslation()
  return (
    <View gap="lg">
      <Text>{t(`${text}.wordingContent`)}</Text>
      <DocumentLinks documents={policies} />
    </View>
  )
}
