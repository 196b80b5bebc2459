import { Platform, Switch } from 'react-native'

import { colours, Text, TextLink, View } from '@/components/design-system'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

const white = colours.neutral.white.value
/** A browser's switch takes the colour that its knob has when on by another name. */
const knob = { thumbColor: white, ...(Platform.OS === 'web' && { activeThumbColor: white }) }

type TermsSwitchProps = {
  accepted: boolean
  onChange: (accepted: boolean) => void
  onLink: (url: string) => void
}

export function TermsSwitch({ accepted, onChange, onLink }: TermsSwitchProps) {
  const { t } = useTranslation()
  const link = (page: string, testID: string) => (
    <TextLink
      variant="legal"
      testID={testID}
      onPress={() => onLink(t(`Common.${page}`, { webBase: config.WEB_BASE_URL }))}
    />
  )
  return (
    <View row centerV gap="lg">
      <Switch
        value={accepted}
        onValueChange={onChange}
        accessibilityLabel={t('AcceptTermsSheet.a11y.terms')}
        trackColor={{ false: colours.neutral.silver.value, true: colours.brand.base.value }}
        {...knob}
      />
      <Text variant="legal" style={{ flex: 1 }}>
        <Trans
          i18nKey="AcceptTermsSheet.termsCheckbox"
          components={{
            TermsLink: link('termsAndConditionUrl', 'terms-link'),
            PrivacyPolicyLink: link('privacyPolicyUrl', 'privacy-link'),
          }}
        />
      </Text>
    </View>
  )
}
