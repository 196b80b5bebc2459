import { Path, Svg } from 'react-native-svg'

import { View } from '@/components/design-system'

type PawprintShroudProps = { width: number; height: number; fill: string }

/** Lets the banner's colour flow into the area below it along a curve. */
export const PawprintShroud = ({ width, height, fill }: PawprintShroudProps) => (
  <View
    absolute
    top={-1}
    width="100%"
    style={{ aspectRatio: width / height }}
    testID="pawprint-banner-shroud"
  >
    <Svg width="100%" height="100%" viewBox="0 0 375 80" preserveAspectRatio="none">
      <Path
        fill={fill}
        d="M375 56.2988V0H0V80C33.7793 66.465 69.6644 56.2193 106.561 49.3441C190.322 33.7398 289.449 32.8531 375 56.2988Z"
      />
    </Svg>
  </View>
)
