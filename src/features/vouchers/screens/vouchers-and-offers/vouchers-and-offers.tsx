import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { colours, Tabs, View } from '@/components/design-system'
import { selectIsGuest } from '@/features/customer/who-is-here'
import { markAllVouchersSeen } from '@/features/vouchers/mark-vouchers-seen'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { OffersList } from './offers-list'
import { VouchersGuest } from './vouchers-guest'
import { VouchersList } from './vouchers-list'

type VouchersAndOffersProps = { route: RouteOf<'VouchersAndOffers'> }

/** The member's own vouchers, and the offers that everybody gets. */
export function VouchersAndOffers({ route: { params } }: VouchersAndOffersProps) {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const isGuest = useAppSelector(selectIsGuest)
  const [chosenTab, setChosenTab] = useState<string>()
  const tab = chosenTab ?? (isGuest ? 'offers' : 'vouchers')

  useFocusEffect(
    useCallback(
      () => () => {
        if (isSignedIn) void dispatch(markAllVouchersSeen())
      },
      [dispatch, isSignedIn],
    ),
  )

  const content = () => {
    if (tab === 'offers') return <OffersList />
    return isGuest ? (
      <VouchersGuest />
    ) : (
      <VouchersList isApplying={params?.excludeInstoreVouchersAndShowApply ?? false} />
    )
  }
  return (
    <View flex bgColor={colours.neutral.white.value}>
      <View column="form" padding="lg">
        <Tabs
          accessibilityLabel={t('VouchersAndOffers.A11y.tabsLabel')}
          options={[
            { id: 'vouchers', label: t('VouchersAndOffers.vouchersTabLabel') },
            { id: 'offers', label: t('VouchersAndOffers.offersTabLabel') },
          ]}
          selectedTab={tab}
          onTabPress={setChosenTab}
        />
      </View>
      {content()}
    </View>
  )
}
