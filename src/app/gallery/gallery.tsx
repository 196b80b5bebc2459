import { Component, useSyncExternalStore, type ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { colours, spacing, Stack, Text, theme, ThemeProvider, View } from '@/components/design-system'

import { examples, type Example } from '../../../mobile/src/examples'
import { Foundations } from './foundations'

/** Shows what broke in place of one example, so that the rest of the page still draws. */
class Guard extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {}

  static getDerivedStateFromError = (error: Error) => ({ error })

  override render() {
    if (!this.state.error) return this.props.children
    return (
      <Text color={colours.error.base.value} testID="gallery-error">
        {String(this.state.error)}
      </Text>
    )
  }
}

const Section = ({ name, list }: { name: string; list: Example[] }) => (
  <View nativeID={name} testID="gallery-section" marginBottom="mega">
    <Text variant="heading_3" type="brand" accessibilityRole="header" style={{ marginBottom: spacing.md }}>
      {name}
    </Text>
    <Stack spacing="md">
      {list.map((example) => (
        <View key={example.name} bgColor={colours.neutral.white.value} borderRadius={8} padding="lg">
          <Text variant="legal" color={colours.neutral.charcoal.value} style={{ marginBottom: spacing.sm }}>
            {example.name}
          </Text>
          <Guard>{example.element}</Guard>
        </View>
      ))}
    </Stack>
  </View>
)

function subscribe(onChange: () => void) {
  window.addEventListener('hashchange', onChange)
  return () => window.removeEventListener('hashchange', onChange)
}

/** Every design-system component in every state. `#button,icon` draws just these. */
export function Gallery() {
  const hash = useSyncExternalStore(subscribe, () => window.location.hash.slice(1))
  const only = hash ? hash.split(',') : undefined
  const shown = Object.entries(examples).filter(([name]) => !only || only.includes(name))
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ThemeProvider theme={theme}>
          <ScrollView
            style={{ backgroundColor: colours.flavours['off-white'].value }}
            contentContainerStyle={{ padding: spacing.lg, maxWidth: 768, width: '100%', alignSelf: 'center' }}
          >
            {only ? null : <Foundations />}
            {shown.map(([name, list]) => (
              <Section key={name} name={name} list={list} />
            ))}
          </ScrollView>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}
