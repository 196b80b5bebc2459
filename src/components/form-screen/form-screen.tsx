import type { ComponentProps, ReactNode } from 'react'

import {
  Alert,
  AnimatedView,
  animationStyles,
  Button,
  colours,
  KeyboardScrollView,
  Stack,
  Text,
  View,
  type ButtonProps,
} from '@/components/design-system'

type FormScreenProps = {
  /** Missing where the fields have headings of their own. */
  title?: string
  /** Stands beside the title. */
  action?: ReactNode
  /** The fields. */
  children: ReactNode
  /** What went wrong, told where the customer has just pressed. */
  error?: string | undefined
  button: Omit<ButtonProps, 'onPress'> & { onPress: () => unknown }
  /** Stands under the button. */
  footer?: ReactNode
  /** From `useOptionsInView`, or a handle of the scroll view alone. */
  scrolling?: Pick<ComponentProps<typeof KeyboardScrollView>, 'ref' | 'onScroll' | 'verticalOffset'>
  testID?: string
}

/** A screen of fields with the button that saves them; see `useSave`. */
export function FormScreen({
  title,
  action,
  children,
  error,
  button,
  footer,
  scrolling,
  testID,
}: FormScreenProps) {
  return (
    <View flex bgColor={colours.neutral.white.value}>
      <KeyboardScrollView scrollEventThrottle={200} testID={testID} {...scrolling}>
        <View column="form" paddingHorizontal="lg" paddingVertical="xxl">
          <Stack spacing="xl">
            {title ? (
              <View row noWrap centerV justifyContent="space-between" gap="lg">
                <Text variant="subheading" medium accessibilityRole="header" style={{ flexShrink: 1 }}>
                  {title}
                </Text>
                {action}
              </View>
            ) : null}
            {children}
            {error ? (
              <AnimatedView {...animationStyles.fromLeft}>
                <Alert theme="error" iconName="WarningFill" label={error} />
              </AnimatedView>
            ) : null}
            <Button {...button} onPress={() => void button.onPress()} />
            {footer}
          </Stack>
        </View>
      </KeyboardScrollView>
    </View>
  )
}
