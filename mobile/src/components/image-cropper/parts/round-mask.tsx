import Masked from '@react-native-masked-view/masked-view'
import type { ComponentType, ReactElement, ReactNode } from 'react'
import type { ViewProps } from 'react-native'

import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'

// Its own types speak of a class that React Native no longer has.
const MaskedView = Masked as unknown as ComponentType<ViewProps & { maskElement: ReactElement }>

/** Shows its children fully inside a circle and faintly around it. */
export const RoundMask = ({ children }: { children: ReactNode }) => (
  <MaskedView
    style={{ flex: 1 }}
    maskElement={
      <View flex paddingTop="sm" alignItems="center" bgColor={`${colours.neutral.snow.value}70`}>
        <View
          width="90%"
          height="90%"
          bgColor={colours.neutral.white.value}
          style={{ aspectRatio: 1, borderRadius: 512 }}
        />
      </View>
    }
  >
    {children}
  </MaskedView>
)
