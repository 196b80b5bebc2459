import { useNavigation } from '@react-navigation/native'

import type { CustomerDiscount } from '@/api/contract/discounts'
import { Alert, Button, Text, TextButton, View } from '@/components/design-system'
import { useConfirm } from '@/components/dialog/use-confirm'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { selectIsAppliedDiscount, setIsAppliedDiscount } from '@/features/basket/basket-slice'
import { useApplyVoucher } from '@/features/vouchers/components/use-apply-voucher'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** Applies the voucher to the basket, or takes it back. */
export function Online({ voucher }: { voucher: CustomerDiscount | undefined }) {
  const { t } = useTranslation()
  const open = useOpen()
  const confirm = useConfirm()
  const { isFocused } = useNavigation()
  const dispatch = useAppDispatch()
  const { apply, remove } = useApplyVoucher()
  const isApplied = useAppSelector(selectIsAppliedDiscount)

  const [toggle, isBusy] = useOneAtATime(async () => {
    if (!voucher) return
    if (!(await (isApplied ? remove : apply)(voucher.discountCode)))
      return logErrorToAppInsights(new Error('The voucher could not be applied or removed'))
    // The customer may be looking at another voucher by now.
    if (!isFocused()) return
    dispatch(setIsAppliedDiscount(!isApplied))
    if (isApplied) return
    confirm({
      id: 'voucher-applied',
      title: t('Voucher.voucherAppliedModal.title'),
      body: t('Voucher.voucherAppliedModal.body'),
      confirmLabel: t('Voucher.voucherAppliedModal.confirmLabel'),
      onConfirm: () => open('HomeScreen'),
    })
  })

  return (
    <View gap="lg">
      <Text textAlign="center">{t('Voucher.online.noCodeText')}</Text>
      {isApplied ? (
        <Alert theme="success" iconName="TickCircleFill">
          <View flex row centerV marginLeft="lg" gap="md">
            <Text variant="caption" style={{ flex: 1 }}>
              {t('Voucher.online.appliedAlertLabel')}
            </Text>
            <TextButton
              label={t('Voucher.online.appliedButtonLabel')}
              accessibilityLabel={t('Voucher.A11y.removeVoucher')}
              theme="black"
              fullWidth={false}
              loading={isBusy}
              onPress={() => void toggle()}
            />
          </View>
        </Alert>
      ) : (
        <Button
          label={t('Voucher.online.applyButtonLabel')}
          loading={isBusy}
          disabled={!voucher?.isUsable}
          onPress={() => void toggle()}
        />
      )}
    </View>
  )
}
