import { Button, colours, Text } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'

import { useGrooming } from './use-grooming'

/** The way to the extra treatments. */
export function UpgradeBanner() {
  const { t, navigateToUpgradeServicesPage } = useGrooming()
  return (
    <Band colour={colours.flavours['off-white'].value} centred>
      <Heading variant="heading_3" bold textAlign="center">
        {t('Grooming.UpgradeBanner.title')}
      </Heading>
      <Button
        label={t('Grooming.UpgradeBanner.button')}
        variant="outlined"
        fullWidth={false}
        onPress={navigateToUpgradeServicesPage}
      />
      <Text variant="legal" textAlign="center">
        {t('Grooming.UpgradeBanner.footnote')}
      </Text>
    </Band>
  )
}
