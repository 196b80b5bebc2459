import { Text, TextButton, View } from '@/components/design-system'

type SectionHeadingProps = {
  title: string
  linkLabel: string
  accessibilityLabel: string
  onPress: () => void
  testID: string
}

/** Heads the first of many things, with the way to all of them. */
export const SectionHeading = ({ title, linkLabel, testID, ...link }: SectionHeadingProps) => (
  <View row centerV justifyContent="space-between" testID={testID}>
    <Text type="brand" variant="heading_3" accessibilityRole="header">
      {title}
    </Text>
    <View>
      <TextButton theme="black" fullWidth={false} label={linkLabel} {...link} />
    </View>
  </View>
)
