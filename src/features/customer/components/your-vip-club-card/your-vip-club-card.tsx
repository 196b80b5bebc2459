import { colours, Icon, Image, RoundedView, Text, View } from '@/components/design-system'
import type { VipBarcode } from '@/features/customer/customer-slice'

import { useYourVipClubCard } from './use-your-vip-club-card'

/** The club card as the till reads it. A voucher brings a barcode of its own. */
export function YourVipClubCard({ vipBarcode }: { vipBarcode?: VipBarcode }) {
  const { barcodeURI, vipNumber } = useYourVipClubCard(vipBarcode)
  return (
    <View fullWidth bgColor={colours.neutral.white.value} paddingBottom="xxl" gap="lg">
      <RoundedView
        curvePosition="bottom"
        style={{ backgroundColor: colours.brand.dark.value, alignItems: 'center' }}
      >
        <Icon
          name="TovenwickClubLogoAndTag"
          width={170}
          height={72}
          color={colours.neutral.white.value}
          accessibilityLabel="Tovenwick Club"
        />
      </RoundedView>
      <Image
        source={{ uri: barcodeURI }}
        alt={`Barcode, ${vipNumber}`}
        contentFit="fill"
        testID="your-vip-club-card-barcode"
        style={{ width: '95%', maxWidth: 480, height: 112, alignSelf: 'center' }}
      />
      <Text variant="legal" light textAlign="center">
        {`Card number: ${vipNumber}`}
      </Text>
    </View>
  )
}
