import { StyleSheet, View } from 'react-native'

import splashLogo from '@/assets/images/splash-logo.png'
import { AnimationPlayer, colours, Image } from '@/components/design-system'

import { useSplash } from './hooks/use-splash'

/** Covers the app for its first moments. */
export function Splash() {
  const { isVisible, animationJson } = useSplash()
  if (!isVisible) return null
  const logo = <Image source={splashLogo} style={styles.logo} contentFit="contain" alt="Tovenwick" />
  return (
    <View style={styles.cover} testID="splash">
      {animationJson ? (
        <AnimationPlayer
          source={animationJson}
          speed={1.5}
          fallback={logo}
          style={styles.animation}
          testID="splash-animation"
        />
      ) : (
        logo
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colours.brand.dark.value,
  },
  logo: { width: 240, height: 162 },
  animation: { width: '100%', height: '100%' },
})
