import { Button, colours, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'

import { useGrooming } from './use-grooming'

const white = colours.neutral.white.value

export function BookAppointmentBanner() {
  const { t, openBookGrooming } = useGrooming()
  return (
    <Band>
      <View center padding="mega" borderRadius={8} bgColor={colours.brand.dark.value} gap="lg">
        <Heading variant="heading_3" color={white} textAlign="center">
          {t('Grooming.BookAppointmentBanner.header')}
        </Heading>
        <Text color={white} textAlign="center">
          {t('Grooming.BookAppointmentBanner.detail')}
        </Text>
        <Button
          label={t('Grooming.BookAppointmentBanner.button')}
          fullWidth={false}
          onPress={openBookGrooming}
        />
      </View>
    </Band>
  )
}
