import type { ComponentType } from 'react'

import { Image } from '../image/image'
import { RemoteSvg } from '../remote-svg/remote-svg'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type UspProps = {
  heading?: string
  subtext?: string
  imageUri?: string | undefined
  svgUri?: string | undefined
  /** Describes either picture. */
  iconAltText?: string | undefined
  /** Flows on in the same text after `subtext`. */
  HtmlText?: ComponentType
  testID?: string
}

/** One selling point. */
export const Usp = ({ heading, subtext, imageUri, svgUri, iconAltText, HtmlText, testID }: UspProps) => (
  <View flexG testID={testID}>
    <Stack spacing="sm" centerH>
      {imageUri ? (
        <Image
          source={{ uri: imageUri }}
          contentFit="contain"
          alt={iconAltText}
          style={{ width: 80, height: 80 }}
        />
      ) : null}
      {svgUri ? (
        <View accessible accessibilityRole="image" accessibilityLabel={iconAltText}>
          <RemoteSvg uri={svgUri} size={80} />
        </View>
      ) : null}
      <Text variant="subheading" bold textAlign="center">
        {heading}
      </Text>
    </Stack>
    <View marginTop="sm" paddingHorizontal="md">
      <Text medium textAlign="center">
        {subtext}
        {HtmlText ? <HtmlText /> : null}
      </Text>
    </View>
  </View>
)
