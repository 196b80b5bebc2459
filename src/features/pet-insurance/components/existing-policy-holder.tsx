import { Button, colours, Icon, Image, View, type IconName } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import type { KeyUnder } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { config } from '@/platform/config'
import { LINK_TO_PETPLAN_REGISTRATION } from '@/platform/config/insurance-links'

import { PolicyIcon, type PolicyIconName } from './policy-icon'
import { RichText } from './rich-text'

const rows: [text: KeyUnder<'PetPlan.existingPolicy'>, icon: PolicyIconName | IconName][] = [
  ['onlineClaims', 'PlusCircleFill'],
  ['coverDetails', 'DetailsList'],
  ['accessPetplan', 'Documents'],
  ['checkPayments', 'Payments'],
]

const isPolicyIcon = (name: string): name is PolicyIconName =>
  name === 'DetailsList' || name === 'Documents' || name === 'Payments'

/** What those who are insured already can do online. */
export function ExistingPolicyHolder() {
  const { t } = useTranslation()
  return (
    <Band colour={colours.flavours.beige.value}>
      <Heading>{t('PetPlan.existing')}</Heading>
      {rows.map(([text, icon]) => (
        <View key={text} row centerV gap="lg">
          {isPolicyIcon(icon) ? <PolicyIcon name={icon} /> : <Icon name={icon} width={27} />}
          <RichText i18nKey={`PetPlan.existingPolicy.${text}`} style={{ flexShrink: 1 }} />
        </View>
      ))}
      <Button
        label={t('PetPlan.loginRegister')}
        variant="outlined"
        theme="black"
        size="small"
        fullWidth={false}
        style={{ alignSelf: 'center', minWidth: '50%' }}
        onPress={() => openPage(LINK_TO_PETPLAN_REGISTRATION)}
      />
      <Image
        source={{ uri: `${config.CDN_BASE_URL}images/existing-policy-holder.image.png` }}
        contentFit="contain"
        style={{ width: '100%', height: 500, maxHeight: 500, alignSelf: 'center' }}
      />
    </Band>
  )
}
