import type { ViewStyle } from 'react-native'

import { Button } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'
import { LINK_TO_PETPLAN_QUOTE } from '@/platform/config/insurance-links'

export function GetQuoteButton({ alignSelf = 'flex-start' }: Pick<ViewStyle, 'alignSelf'>) {
  const { t } = useTranslation()
  return (
    <Button
      label={t('PetPlan.getAQuote')}
      size="small"
      fullWidth={false}
      iconName="ArrowRightOutline"
      iconOnRight
      style={{ alignSelf }}
      onPress={() => openPage(LINK_TO_PETPLAN_QUOTE)}
    />
  )
}
