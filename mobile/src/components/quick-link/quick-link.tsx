import { colours } from '../../tokens/colours'
import { Button } from '../button/button'
import { Icon } from '../icon/icon'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type QuickLinkProps = {
  logo: 'tovenwick' | 'veltano'
  backgroundVariant?: 'dark' | 'light' | 'mid' | 'transparent'
  subHeading?: string
  buttonLabel?: string
  buttonOnPress?: () => void
  variant?: 'regular' | 'small'
}

const { brand, flavours, neutral } = colours
const backgrounds = {
  dark: brand.dark.value,
  light: flavours['off-white'].value,
  mid: flavours['warm-grey'].value,
  transparent: 'transparent',
}

/** A brand's logo with a line of small print and a button. */
export function QuickLink({
  logo,
  backgroundVariant = 'transparent',
  subHeading,
  buttonLabel,
  buttonOnPress,
  variant = 'regular',
}: QuickLinkProps) {
  const dark = backgroundVariant === 'dark'
  const vet = dark ? 'VeltanoLogoLightHorizontal' : 'VeltanoLogoDarkHorizontal'
  return (
    <View
      flexG
      center
      borderRadius={8}
      paddingVertical="xl"
      paddingHorizontal={variant === 'small' ? 'sm' : 'xl'}
      bgColor={backgrounds[backgroundVariant]}
    >
      <Stack fullWidth spacing="lg" splitAfter={2} testID="quick-link-container">
        <View fullWidth height={24}>
          <Icon name={logo === 'veltano' ? vet : 'TovenwickOnlyLogo'} width="100%" height="100%" />
        </View>
        <Text variant="legal" textAlign="center" color={dark ? neutral.white.value : brand.dark.value}>
          {subHeading}
        </Text>
        <Button size="small" label={buttonLabel} onPress={buttonOnPress} />
      </Stack>
    </View>
  )
}
