import { colours, Icon, Text, View } from '@/components/design-system'

type BenefitsProps = { texts: string[]; tickColour: string; testID?: string }

/** What a way of buying is good for, a tick before each. */
export const Benefits = ({ texts, tickColour, testID }: BenefitsProps) => (
  <View testID={testID} gap="sm">
    {texts.map((text) => (
      <View key={text} row gap="sm">
        <Icon name="TickFill" width={16} height={16} color={tickColour} style={{ marginTop: 2 }} />
        <Text variant="caption" color={colours.brand.dark.value} style={{ flex: 1 }}>
          {text}
        </Text>
      </View>
    ))}
  </View>
)
