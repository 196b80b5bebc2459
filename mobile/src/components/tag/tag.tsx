import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Icon, type IconName, type IconProps } from '../icon/icon'
import { Text } from '../text/text'
import { View } from '../view/view'

const { brand, error, promotion, health, subscription, neutral } = colours

const backgrounds = {
  brand: brand.base.value,
  brandDark: brand.dark.value,
  oos: error.light.value,
  promotion: promotion.base.value,
  health: health.base.value,
  subscription: subscription.base.value,
  expired: neutral.silver.value,
}

export type TagTheme = keyof typeof backgrounds

export type TagProps = {
  label?: string
  theme?: TagTheme
  size?: 'small' | 'regular'
  /** Squares the left corners, for a tag at the left edge of a card. */
  flush?: boolean
  iconName?: IconName
  iconProps?: Partial<IconProps>
}

/** White can't be read on the pale health colour. */
const textColours: Partial<Record<TagTheme, string>> = { oos: error.base.value, health: brand.dark.value }

/** A chip, curved at two opposite corners, that labels tiles and cards. */
export function Tag({ label, theme = 'brandDark', size, flush, iconName, iconProps }: TagProps) {
  const small = size === 'small'
  const iconSide = small ? 12 : 16
  return (
    <View
      row
      center
      alignSelf="flex-start"
      maxWidth="100%"
      height={small ? 24 : 32}
      paddingHorizontal="md"
      bgColor={backgrounds[theme] ?? brand.dark.value}
      testID="tag-container"
      style={{
        gap: spacing.sm,
        borderTopLeftRadius: flush ? 0 : 8,
        borderTopRightRadius: 2,
        borderBottomLeftRadius: flush ? 0 : 2,
        borderBottomRightRadius: 8,
      }}
    >
      {iconName ? (
        <Icon
          name={iconName}
          width={iconSide}
          height={iconSide}
          color={theme === 'health' ? brand.dark.value : neutral.white.value}
          testID="tag-icon-left"
          {...iconProps}
        />
      ) : null}
      <Text
        variant="legal"
        bold
        color={textColours[theme] ?? neutral.white.value}
        maxFontSizeMultiplier={1.1}
        numberOfLines={1}
        style={{ flexShrink: 1 }}
        testID={`tag-${label}`}
      >
        {label}
      </Text>
    </View>
  )
}
