import { Image, StyleSheet } from 'react-native'

import { Button, colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

type WelcomeProps = { firstName?: string; isSignedIn: boolean; onSignInPress: () => void }

const picture = { uri: `${config.CDN_BASE_URL}images/pets-illustration-vip-club.png` }

export function Welcome({ firstName, isSignedIn, onSignInPress }: WelcomeProps) {
  const { t } = useTranslation()
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text type="brand" variant="heading_1" color={colours.neutral.white.value} role="heading">
          {t(isSignedIn ? 'Home.welcomeBack.greeting' : 'CreateAccount.welcome')}
        </Text>
        {/* The line keeps its place while the name is on its way. */}
        {isSignedIn ? (
          <Text
            type="brand"
            variant="heading_2"
            color={colours.flavours.lime.value}
            testID="home-customer-name"
          >
            {firstName ?? ' '}
          </Text>
        ) : (
          <Button
            label={t('CreateAccount.signIn')}
            size="small"
            fullWidth={false}
            style={styles.button}
            onPress={onSignInPress}
            testID="home-sign-in"
          />
        )}
      </View>
      <Image source={picture} style={styles.picture} resizeMode="contain" alt="" />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 168,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: colours.brand.dark.value,
  },
  words: { flex: 1, alignSelf: 'center', alignItems: 'flex-start', gap: 16, padding: 20, paddingRight: 0 },
  button: { alignSelf: 'flex-start', borderRadius: 999 },
  picture: { width: 180, height: 140 },
})
