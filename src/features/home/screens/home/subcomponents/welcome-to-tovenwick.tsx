import { StyleSheet } from 'react-native'

import {
  AnimationPlayer,
  Button,
  colours,
  Image,
  Skeleton,
  spacing,
  Text,
  TextLink,
  View,
} from '@/components/design-system'
import type { WelcomeToTovenwickCopy } from '@/features/content/content-mappers'

import { useWelcomeToTovenwick } from '../hooks/use-welcome-to-tovenwick'

type WelcomeToTovenwickProps = { copy: WelcomeToTovenwickCopy | undefined; isLoading: boolean }

const offWhite = colours.flavours['off-white'].value

/** Invites a guest into the club. */
export function WelcomeToTovenwick({ copy, isLoading }: WelcomeToTovenwickProps) {
  const { t, animationJson, ...actions } = useWelcomeToTovenwick()
  if (!copy) return isLoading ? <Placeholder /> : null
  const { title, subTitle, description, image, primaryCta, secondaryCta } = copy
  const picture = (
    <Image source={{ uri: image.url }} contentFit="contain" alt={image.altText} style={styles.picture} />
  )
  return (
    <View bgColor={offWhite} testID="welcome-to-tovenwick">
      <View style={styles.content}>
        <View style={styles.words}>
          <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {subTitle ? <Text textAlign="center">{subTitle}</Text> : null}
        </View>
        {animationJson ? (
          <AnimationPlayer source={animationJson} loop fallback={picture} style={styles.picture} />
        ) : (
          picture
        )}
        <Text textAlign="center">{description}</Text>
        <View style={styles.buttons}>
          <Button
            size="small"
            label={primaryCta}
            onPress={actions.handleJoinTodayPress}
            testID="home-join"
            fullWidth={false}
            style={styles.button}
          />
          <Button
            size="small"
            variant="outlined"
            label={secondaryCta}
            onPress={actions.handleSignInPress}
            testID="home-sign-in"
            fullWidth={false}
            style={styles.button}
          />
        </View>
        <TextLink bold textAlign="center" onPress={actions.handleIHaveCardPress} style={styles.link}>
          {t('Home.alreadyHaveCardOption')}
        </TextLink>
      </View>
    </View>
  )
}

const Placeholder = () => (
  <Skeleton
    isLoading
    containerStyle={{ backgroundColor: offWhite }}
    layout={[
      {
        ...styles.content,
        alignItems: 'center',
        children: [
          { width: 240, height: 58 },
          { width: '100%', height: 222 },
          { width: '90%', height: 72 },
          { width: '100%', height: 44 },
          { width: 240, height: 44 },
        ],
      },
    ]}
  />
)

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: spacing.lg,
    paddingHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 12,
  },
  words: { gap: spacing.xxs },
  picture: { width: '100%', height: 222 },
  buttons: { flexDirection: 'row', gap: spacing.md },
  button: { flex: 1, minHeight: 44 },
  link: { alignSelf: 'center', paddingVertical: 10 },
})
