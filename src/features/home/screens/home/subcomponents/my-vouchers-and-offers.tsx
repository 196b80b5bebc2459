import type { CustomerDiscount } from '@/api/contract/discounts'
import { colours, Offer, ProgressCarousel, Tabs, Text, View, Voucher } from '@/components/design-system'
import type { TopOffer } from '@/features/content/content-mappers'
import { isOffer } from '@/features/vouchers/is-offer'
import { useTranslation } from '@/i18n/use-translation'

import { useMyVouchersAndOffers } from '../hooks/use-my-vouchers-and-offers'
import { useOfferCardWidth } from '../hooks/use-offer-card-width'
import { SectionPlaceholder } from './section-placeholder'

const mostCards = 6

/** The customer's own vouchers beside the offers open to everybody. */
export function MyVouchersAndOffers() {
  const { t } = useTranslation()
  const cardWidth = useOfferCardWidth()
  const { items, isLoading, showTabs, openVoucher, ...block } = useMyVouchersAndOffers()
  if (isLoading) return <SectionPlaceholder height={360} />

  const renderItem = ({ item }: { item: CustomerDiscount | TopOffer }) =>
    isOffer(item) ? (
      <Offer {...item} />
    ) : (
      <Voucher
        {...item}
        discountType={t('Home.myOffers.voucherTagText')}
        buttonText={t('Home.myOffers.voucherButtonText')}
        curvedTagText={t('Home.myOffers.isNew')}
        showApply={false}
        onButtonPress={() => openVoucher(item)}
        onTermsAndConditionsPress={() => openVoucher(item)}
      />
    )
  return (
    <View
      bgColor={colours.flavours['off-white'].value}
      paddingVertical="mega"
      testID="my-vouchers-and-offers-container"
    >
      <View column="shop" paddingHorizontal="lg" paddingBottom="xl" gap="lg">
        <Text type="brand" variant="heading_3" accessibilityRole="header">
          {t('Home.myOffers.title')}
        </Text>
        {showTabs ? (
          <Tabs
            options={[
              { id: 'vouchers', label: t('Home.myOffers.yourVouchers') },
              { id: 'offers', label: t('Home.myOffers.topOffers') },
            ]}
            selectedTab={block.selectedTab}
            onTabPress={block.setSelectedTab}
            accessibilityLabel={t('Home.myOffers.A11y.tabsLabel')}
          />
        ) : null}
        {items.length === 0 ? <Text variant="caption">{t('Home.myOffers.noneAvailable')}</Text> : null}
      </View>
      {items.length > 0 ? (
        <ProgressCarousel<CustomerDiscount | TopOffer>
          items={items}
          limit={mostCards}
          fixedWidth={cardWidth}
          isShowAllButton
          onShowAllPress={block.navigateToVouchersAndOffers}
          renderItem={renderItem}
        />
      ) : null}
    </View>
  )
}
