import errorCat from '@/assets/images/error-cat.svg'
import { Button, Image, Stack, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { useErrorMessage } from './use-error-message'

type Props = {
  title?: string
  description?: string
  button?: { label: string; onPress: () => void }
}

/** Stands in place of a screen's content that could not be loaded. */
export function ErrorMessage({ title, description, button }: Props) {
  const { t } = useTranslation()
  const { goBack } = useErrorMessage()
  const { label, onPress } = button ?? { label: t('Common.errorMessage.buttonLabel'), onPress: goBack }
  return (
    <Stack spacing="sm" centerH marginHorizontal="lg" marginTop="jumbo">
      <Image source={errorCat} style={{ width: 240, height: 180 }} contentFit="contain" />
      <Text variant="subheading" textAlign="center" accessibilityRole="header">
        {title ?? t('Common.errorMessage.title')}
      </Text>
      <Text textAlign="center">{description ?? t('Common.errorMessage.description')}</Text>
      <View marginTop="lg">
        <Button label={label} onPress={onPress} fullWidth={false} />
      </View>
    </Stack>
  )
}
