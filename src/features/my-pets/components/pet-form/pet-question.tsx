/*
 * Renders a translated question, putting the name and the bold parts into the text through
 * `Trans`.
 */
import { Text } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

type PetQuestionProps = {
  i18nKey: TextKey
  petName: string
  /**
   * Spread after the name, so a `petName` in here would replace the one passed above.
   */
  values?: Record<string, string>
  testID?: string
}

/** A question of the form, with the pet's name in bold. */
export function PetQuestion({ i18nKey, petName, values, testID }: PetQuestionProps) {
  const { t } = useTranslation()
  // An empty name falls back to a translated text.
  const name = petName || t('PetProfiles.myPet')
  return (
    <Text testID={testID}>
      <Trans
        i18nKey={i18nKey}
        values={{ petName: name, ...values }}
        components={{ Bold: <Text bold />, BoldText: <Text bold /> }}
      />
    </Text>
  )
}
