import { colours, spacing, Text, View } from '@/components/design-system'

/** The colour tokens, drawn from the table itself. */
export const Foundations = () => (
  <View nativeID="colours" testID="gallery-section" marginBottom="mega">
    <Text variant="heading_3" type="brand" accessibilityRole="header">
      colours
    </Text>
    {Object.entries(colours).map(([group, leaves]) => (
      <View key={group} row wrap centerV>
        <Text variant="caption" bold style={{ width: 96 }}>
          {group}
        </Text>
        {Object.entries(leaves).map(([leaf, { value }]: [string, { value: string }]) => (
          <View key={leaf} margin="xxs" width={72}>
            <View
              height={spacing.mega}
              bgColor={value}
              borderRadius={8}
              borderWidth={1}
              borderColor={colours.neutral.smoke.value}
            />
            <Text variant="legal" numberOfLines={1}>
              {leaf}
            </Text>
          </View>
        ))}
      </View>
    ))}
  </View>
)
