import { ScrollView } from 'react-native'

import { Button, Image, spacing, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { useAuth } from '@/features/customer/use-auth'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import { config } from '@/platform/config'

import { NoVouchersPicture } from './vouchers-empty'

/** Invites those who have no vouchers because they aren't members, or aren't signed in. */
export function VouchersGuest() {
  const { t, under } = useTranslation()
  const open = useOpen()
  const { signIn } = useAuth()
  const say = under('VouchersAndOffers.vouchers.guest')
  const signUp = () =>
    open('DynamicRegistrationScreen', {
      flowName: 'EnhancedEcommRegistrationFlow',
      onSignInSuccessRoute: {
        name: 'VouchersAndOffers',
        params: { excludeInstoreVouchersAndShowApply: false },
      },
    })
  return (
    <ScrollView contentContainerStyle={{ alignItems: 'center', padding: spacing.xxl, gap: spacing.xl }}>
      <Image
        source={{ uri: `${config.CDN_BASE_URL}images/tovenwick-club-logo.png` }}
        contentFit="contain"
        alt={t('VouchersAndOffers.A11y.tovenwickClubLogo')}
        style={{ width: 131, height: 56 }}
      />
      <View center>
        <Heading>{say('heading1')}</Heading>
        <Heading>{say('heading2')}</Heading>
      </View>
      <Text variant="caption" bold textAlign="center" style={{ maxWidth: 420 }}>
        {say('description')}
      </Text>
      <View row fullWidth maxWidth={420} gap="md">
        <View flex>
          <Button label={say('signUp')} size="small" onPress={signUp} />
        </View>
        <View flex>
          <Button
            label={say('signIn')}
            size="small"
            variant="outlined"
            theme="black"
            onPress={() => void signIn()}
          />
        </View>
      </View>
      <NoVouchersPicture width={208} height={210} />
    </ScrollView>
  )
}
