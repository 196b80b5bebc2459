import { memo } from 'react'
import { useWindowDimensions } from 'react-native'

import { useIsLow } from '../../hooks/use-is-low'
import { useNormalize } from '../../hooks/use-normalize'
import { colours } from '../../tokens/colours'
import { Icon, type IconName, type IconProps } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type TabBarIconProps = Omit<IconProps, 'name'> & {
  iconName: IconName
  focused?: boolean | undefined
  label: string
  iconStyle?: IconProps['style']
  accessiblityLabel?: string | undefined
}

/** The icon and label of a bottom tab. Every step through the app asks for all tabs again. */
export const TabBarIcon = memo(function TabBarIcon({
  iconName,
  focused = false,
  label,
  iconStyle,
  accessiblityLabel,
  ...iconProps
}: TabBarIconProps) {
  const normalize = useNormalize('width', 0.5)
  // Five tabs share the narrowest window.
  const widest = useWindowDimensions().width / 5
  const isLow = useIsLow()
  return (
    <View centerV>
      <Stack
        spacing="xxs"
        horizontal={isLow}
        alignItems="center"
        justifyContent="center"
        width={Math.min(normalize(80), widest)}
        testID="tab-bar-container"
        accessibilityLabel={accessiblityLabel ?? label}
        style={{ pointerEvents: 'none' }}
      >
        <Icon
          name={iconName}
          style={iconStyle}
          testID="tab-bar-icon"
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
          color={focused ? colours.brand.base.value : colours.neutral.silver.value}
          {...iconProps}
        />
        <Text
          variant="legal"
          medium
          maxFontSizeMultiplier={1.25}
          color={focused ? colours.brand.dark.value : colours.neutral.silver.value}
        >
          {label}
        </Text>
      </Stack>
      {focused ? (
        <View absolute left={0} right={0} bottom={-8} alignItems="center">
          <View
            width={Math.min(73, widest)}
            height={4}
            bgColor={colours.brand.base.value}
            style={{ borderTopLeftRadius: 20, borderTopRightRadius: 20 }}
          />
        </View>
      ) : null}
    </View>
  )
})
