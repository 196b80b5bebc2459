import { useState, type ReactNode } from 'react'
import { ScrollView } from 'react-native'

import {
  Alert,
  colours,
  RoundedView,
  Skeleton,
  spacing,
  Tabs,
  Text,
  View,
  type SkeletonBox,
} from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { Heading } from '@/components/info-page/heading'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'
import { config, isOn } from '@/platform/config'

import { Instore } from './instore'
import { Online } from './online'
import { useVoucher } from './use-voucher'
import { VoucherTerms } from './voucher-terms'

const voucherSkeleton = [150, 100, 175, 125, 100].map((height): SkeletonBox => ({
  height,
  marginTop: 16,
}))

/** What is read; the coloured panels run through to the window's edges. */
const Column = ({ children }: { children: ReactNode }) => (
  <View column="form" paddingHorizontal="lg" gap="xxl">
    {children}
  </View>
)

/** One voucher: how to use it in a shop and online. */
export function Voucher({ route: { params } }: { route: RouteOf<'Voucher'> }) {
  const { t } = useTranslation()
  const { data, listed, isLoading, hasBothWays, onlyWay } = useVoucher(params)
  const [chosenTab, setChosenTab] = useState('instore')
  const tab = onlyWay ?? chosenTab
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: colours.neutral.white.value }}
      contentContainerStyle={{ paddingBottom: spacing.mega }}
      testID="voucher-screen"
    >
      {data ? (
        <View gap="xxl">
          <RoundedView
            curvePosition="bottom"
            style={{
              backgroundColor: colours.flavours.beige.value,
              paddingHorizontal: spacing.xxl,
              gap: spacing.sm,
            }}
          >
            <Heading variant="heading_3" textAlign="center">
              {data.promotionSummaryText}
            </Heading>
            <Text variant="caption" textAlign="center">
              {data.validUntil}
            </Text>
          </RoundedView>
          {hasBothWays ? (
            <Column>
              <Tabs
                accessibilityLabel={t('Voucher.A11y.tabsLabel')}
                options={[
                  { id: 'instore', label: t('Voucher.instoreLabel') },
                  { id: 'online', label: t('Voucher.onlineLabel') },
                ]}
                selectedTab={tab}
                onTabPress={setChosenTab}
              />
            </Column>
          ) : null}
          {tab === 'online' ? (
            <Column>
              <Online voucher={listed} />
            </Column>
          ) : (
            <Instore details={data} />
          )}
          <Column>
            {isOn(config.ENABLE_VOUCHER_DETAILS) ? (
              <View gap="sm">
                <Text bold accessibilityRole="header">
                  {t('Voucher.details')}
                </Text>
                <HTMLText text={data.promotionDetailsText} />
              </View>
            ) : null}
            <VoucherTerms details={data} tab={tab} />
          </Column>
        </View>
      ) : (
        <Column>
          <Skeleton isLoading={isLoading} layout={voucherSkeleton}>
            <View paddingVertical="lg">
              <Alert theme="error" iconName="WarningFill" label={t('Common.somethingWentWrong')} />
            </View>
          </Skeleton>
        </Column>
      )}
    </ScrollView>
  )
}
