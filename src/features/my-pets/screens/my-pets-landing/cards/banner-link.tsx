import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

import { Locked } from '@/components/locked/locked'
import { useTranslation } from '@/i18n/use-translation'

type BannerLinkProps = {
  title: string | undefined
  description: string | undefined
  /** The screen that it opens, as it is read out. */
  destination: string
  onPress: () => void
  testID: string
  children: ReactNode
}

/** A card that is one button, with all that it shows: the button drawn on it is no second one. */
export function BannerLink({ title, description, destination, onPress, testID, children }: BannerLinkProps) {
  const { t } = useTranslation()
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('Accessibility.banners.navigationAction', { title, description, destination })}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => ({ width: '100%', opacity: pressed ? 0.8 : 1 })}
    >
      <Locked isLocked>{children}</Locked>
    </Pressable>
  )
}
