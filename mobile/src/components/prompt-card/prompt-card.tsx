import type { SpacingValue } from '../../tokens/spacing'
import { Button, type ButtonProps } from '../button/button'
import { ColouredBackground } from '../coloured-background/coloured-background'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type PromptCardProps = {
  /** One colour, or several for a gradient. */
  bgColor?: string | string[]
  headerText?: string
  descriptionText?: string
  textColor?: string
  primaryButtonOptions?: ButtonProps
  secondaryButtonOptions?: ButtonProps
  /** The inset on the left and right. */
  gutters?: SpacingValue
}

export const PromptCard = ({
  bgColor = 'transparent',
  headerText,
  descriptionText,
  textColor,
  primaryButtonOptions,
  secondaryButtonOptions,
  gutters = 'xxl',
}: PromptCardProps) => (
  <View minHeight={200} borderRadius={10} overflow="hidden">
    <ColouredBackground bgColor={bgColor}>
      <Stack
        centerH
        spacing="md"
        splitAfter={2}
        paddingVertical={25}
        paddingHorizontal={gutters}
        testID="prompt-card-body"
      >
        <Text variant="subheading" textAlign="center" color={textColor}>
          {headerText}
        </Text>
        <Text variant="caption" textAlign="center" color={textColor}>
          {descriptionText}
        </Text>
        <Stack horizontal center spacing="lg" paddingHorizontal={secondaryButtonOptions ? '33%' : 0}>
          {primaryButtonOptions ? <Button {...primaryButtonOptions} /> : null}
          {secondaryButtonOptions ? <Button {...secondaryButtonOptions} /> : null}
        </Stack>
      </Stack>
    </ColouredBackground>
  </View>
)
