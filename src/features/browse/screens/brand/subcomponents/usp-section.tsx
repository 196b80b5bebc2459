import { Avatar, colours, columnOf, Switcher, Text, View } from '@/components/design-system'

type UspSectionProps = {
  title: string
  subtitle: string
  usps: { heading: string; subtext: string; imageUri: string }[][]
}

export const UspSection = ({ title, subtitle, usps }: UspSectionProps) => (
  <View paddingHorizontal="lg" paddingVertical="xxl" bgColor={colours.flavours['warm-grey'].value} gap="lg">
    <Text type="brand" variant="heading_2" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="subheading" medium textAlign="center">
      {subtitle}
    </Text>
    {usps.map((row) => (
      <Switcher
        key={row[0]?.heading}
        breakpoint={0}
        spacing="lg"
        style={{
          flexDirection: 'row',
          ...columnOf('page'),
          paddingTop: 12,
        }}
      >
        {row.map(({ heading, imageUri }) => (
          <View key={heading} centerH testID={`nutrition-benefit-${heading}`}>
            <Avatar
              size={80}
              imageURI={imageUri}
              imageScale={0.6}
              label={heading}
              backgroundColor="#FFFFFF"
            />
          </View>
        ))}
      </Switcher>
    ))}
  </View>
)
