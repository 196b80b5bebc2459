import { colours, Stack, Text, TextLink } from '@/components/design-system'
import { setSelectedComponent } from '@/features/customer/account-slice'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { useFinishOrder } from '../hooks/use-finish-order'

/** What follows on a plan's first order, and the way to the plans. */
export function SubscriptionFurtherInformation({ sectionType }: { sectionType: string }) {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const { finishAndReset } = useFinishOrder()
  if (sectionType === 'None') return null
  const color = sectionType === 'Tidewell' ? colours.subscription.base.value : colours.neutral.black.value
  const navigateToAccount = () => {
    dispatch(setSelectedComponent('petcarePlans'))
    finishAndReset('AccountSelectorScreen')
  }
  return (
    <Stack spacing="xs">
      <Text variant="caption" color={color}>
        {t('OrderConfirmation.subscriptionLetYouKnow')}
      </Text>
      <TextLink bold color={color} onPress={navigateToAccount}>
        {t('OrderConfirmation.subscriptionManagePlan')}
      </TextLink>
    </Stack>
  )
}
