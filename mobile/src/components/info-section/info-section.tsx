import type { ReactNode } from 'react'

import { SectionHeader, type SectionHeaderProps } from '../section-header/section-header'
import { View } from '../view/view'

export type InfoSectionProps = SectionHeaderProps & { testID?: string | undefined; children?: ReactNode }

export const InfoSection = ({ testID, children, ...header }: InfoSectionProps) => (
  <View fullWidth justifyContent="center" testID={testID}>
    <SectionHeader {...header} />
    <View justifyContent="center">{children}</View>
  </View>
)
