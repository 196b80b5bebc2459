import { Button, colours, PhoneNumber, Stack, Text, View } from '@/components/design-system'
import { LoadingMark } from '@/components/loading-mark/loading-mark'
import { useTranslation } from '@/i18n/use-translation'
import { STORES_PHONE_NUMBER } from '@/platform/config/links'

import { useSettlingOrder } from './use-settling-order'

const titles = {
  missing: 'missingTitle',
  underWay: 'underWayTitle',
  body: 'title',
  bodyTaken: 'title',
} as const

/** Stands in for the checkout's steps while a payment has no order yet. */
export function SettlingOrder() {
  const { t } = useTranslation()
  const { body, reference, mayPayAgain, payAgain } = useSettlingOrder()
  return (
    <View flex bgColor={colours.neutral.snow.value} testID="settling-order">
      <View column="form" paddingHorizontal="lg" paddingVertical="xxl">
        <Stack spacing="xl">
          <LoadingMark />
          <View accessible role="status" accessibilityLiveRegion="polite" gap="md">
            <Text variant="subheading" bold textAlign="center" role="heading">
              {t(`Payment.Settling.${titles[body]}`)}
            </Text>
            <Text textAlign="center">{t(`Payment.Settling.${body}`)}</Text>
          </View>
          {mayPayAgain ? (
            <Button label={t('Payment.Settling.payAgain')} onPress={() => void payAgain()} />
          ) : null}
          {reference ? (
            <Stack
              spacing="md"
              padding="xl"
              borderRadius={16}
              bgColor={colours.neutral.white.value}
              testID="settling-order-help"
            >
              <Text>{t('Payment.Settling.help')}</Text>
              <Text bold selectable>
                {reference}
              </Text>
              <PhoneNumber phoneNumber={STORES_PHONE_NUMBER} variant="subheading" underline />
            </Stack>
          ) : null}
        </Stack>
      </View>
    </View>
  )
}
