import { Button, colours, Icon, Image, RoundedView, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

const { subscription } = colours
const box = `${config.CDN_BASE_URL}images/tovenwick-tidewell-box-template-rgb-1.png`

export function LandingTile({ onShopNow }: { onShopNow: () => void }) {
  const { t } = useTranslation()
  return (
    <View bgColor={colours.flavours['off-white'].value}>
      <Band centred>
        <Heading color={subscription.base.value} textAlign="center">
          {t('Tidewell.landingTile.heading')}
        </Heading>
        <Text variant="subheading" textAlign="center">
          {t('Tidewell.landingTile.subheading')}
        </Text>
        <Button
          label={t('Brand.shopNow')}
          size="small"
          theme="subscription"
          fullWidth={false}
          onPress={onShopNow}
        />
      </Band>
      <RoundedView curvePosition="top" style={{ backgroundColor: subscription.light.value }}>
        <View center paddingBottom="mega" gap="lg" style={{ marginTop: -24 }}>
          <Image source={{ uri: box }} contentFit="contain" style={{ width: 152, height: 186 }} />
          <View row centerV gap="sm">
            <Icon name="TidewellFill" width={25} height={25} color={subscription.base.value} />
            <Text variant="heading_3" medium>
              {t('Tidewell.landingTile.tidewellIcon')}
            </Text>
          </View>
        </View>
      </RoundedView>
    </View>
  )
}
