import { IconWithTitle, Stack, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

/** The store's licence to keep and sell animals. */
export function AalNumber({ description }: { description: string }) {
  const { t } = useTranslation()
  return (
    <Stack spacing="sm">
      <IconWithTitle icon="ArticleOutline" title={t('PetCareCentre.AALNumber.title')} />
      <Text>{description}</Text>
    </Stack>
  )
}
