import type { ReactNode } from 'react'

import { AvatarSection, colours, Stack, Text, View } from '@/components/design-system'
import { ADVISER_IMAGE_URI } from '@/platform/config/links'

/** Keeps what the sign-up shows at a width that reads well. */
export const PlanColumn = ({ children, grows = false }: { children: ReactNode; grows?: boolean }) => (
  <View column="form" paddingHorizontal="lg" style={{ flexGrow: grows ? 1 : 0 }}>
    {children}
  </View>
)

type AdviceProps = { title?: string; caption?: string; bgColor?: string; children: ReactNode }

/** What the adviser says, and the way on. */
export const Advice = ({
  title,
  caption,
  bgColor = colours.flavours['off-white'].value,
  children,
}: AdviceProps) => (
  <View fullWidth bgColor={bgColor} marginTop="jumbo">
    <View column="form">
      <AvatarSection image={{ uri: ADVISER_IMAGE_URI }} bgColor={bgColor}>
        <Stack spacing="lg" paddingBottom="mega">
          {title ? <Text bold>{title}</Text> : null}
          {caption ? <Text variant="caption">{caption.trim()}</Text> : null}
          {children}
        </Stack>
      </AvatarSection>
    </View>
  </View>
)
