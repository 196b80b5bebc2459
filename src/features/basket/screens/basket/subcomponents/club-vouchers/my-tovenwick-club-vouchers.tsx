import type { ReactNode } from 'react'

import { useIsSignedIn } from '@/api/sign-in/use-is-signed-in'
import { Badge, colours, Icon, Text, TextLink, View } from '@/components/design-system'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useGetDiscountsQuery } from '@/features/vouchers/vouchers-api'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { useAppSelector } from '@/store/hooks'

/** The club's vouchers: a member's own, or the way to become one. */
export const MyTovenwickClubVouchers = () =>
  useIsSignedIn() ? <MyTovenwickClubVouchersSignedIn /> : <MyTovenwickClubVouchersGuest />

function MyTovenwickClubVouchersSignedIn() {
  const { t } = useTranslation()
  const open = useOpen()
  const { data } = useGetDiscountsQuery({
    globalCustomerId: useAppSelector(selectCustomerId) ?? '',
    excludeInstoreVouchersAndShowApply: true,
  })
  const count = data?.discounts.length ?? 0
  const text = count > 0 ? 'myTovenwickClubVouchersAvailable' : 'myTovenwickClubVouchersEmpty'
  return (
    <ClubPanel count={count}>
      <Text variant="caption" style={{ flexShrink: 1 }}>
        {t(`Basket.${text}`)}
      </Text>
      <PanelLink
        label={t('Basket.myTovenwickClubVouchersButton')}
        testID="view-vouchers-and-offers"
        onPress={() => open('VouchersAndOffers', { excludeInstoreVouchersAndShowApply: true })}
      />
    </ClubPanel>
  )
}

function MyTovenwickClubVouchersGuest() {
  const { t } = useTranslation()
  const open = useOpen()
  const signUp = () =>
    open('DynamicRegistrationScreen', {
      flowName: 'EnhancedEcommRegistrationFlow',
      preselectedRadioButton: 'Join',
      onSignInSuccessRoute: { name: 'Basket' },
    })
  return (
    <ClubPanel note={t('Basket.signUpStartSaving')}>
      <PanelLink label={t('Basket.signInOrSignUp')} testID="sign-in-or-sign-up" onPress={signUp} />
    </ClubPanel>
  )
}

type ClubPanelProps = { count?: number; note?: string; children: ReactNode }

const ClubPanel = ({ count = 0, note, children }: ClubPanelProps) => (
  <View
    bgColor={colours.neutral.white.value}
    borderWidth={1}
    borderRadius={4}
    borderColor={colours.neutral.smoke.value}
    overflow="hidden"
  >
    <View
      row
      centerV
      paddingHorizontal="lg"
      paddingVertical="sm"
      bgColor={colours.flavours['off-white'].value}
      borderBottomWidth={1}
      borderColor={colours.neutral.smoke.value}
      gap="md"
    >
      <Icon
        name="TovenwickClubLogoAndTag"
        width={81}
        height={35}
        color={colours.brand.base.value}
        testID="my-tovenwick-club-logo"
      />
      {count > 0 ? (
        <View testID="my-tovenwick-club-vouchers-count">
          <Badge label={String(count)} bold width={28} height={28} />
        </View>
      ) : null}
      {note ? (
        <Text type="brand" medium style={{ flexShrink: 1 }}>
          {note}
        </Text>
      ) : null}
    </View>
    <View row centerV justifyContent="space-between" paddingHorizontal="lg" minHeight={48} gap="lg">
      {children}
    </View>
  </View>
)

const PanelLink = (link: { label: string; testID: string; onPress: () => void }) => (
  <TextLink variant="caption" bold testID={link.testID} onPress={link.onPress}>
    {link.label}
  </TextLink>
)
