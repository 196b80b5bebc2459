import type { ViewStyle } from 'react-native'

import { colours } from '../../tokens/colours'

export type MessageTileTheme = 'Primary' | 'Secondary' | 'Subscription' | 'Tertiary'
export type MessageTileVariant = 'large image' | 'small image' | 'guitar pick' | 'pawprint'

type Look = { background: string; curve: string; text: string; button: 'brand' | 'white' }

const { brand, flavours, neutral, subscription } = colours
const offWhite = flavours['off-white'].value
const warmGrey = flavours['warm-grey'].value

const looks: Record<string, Look> & Record<'Primary', Look> = {
  Primary: { background: offWhite, curve: warmGrey, text: brand.dark.value, button: 'brand' },
  Secondary: { background: warmGrey, curve: offWhite, text: brand.dark.value, button: 'brand' },
  Subscription: {
    background: subscription.base.value,
    curve: offWhite,
    text: neutral.white.value,
    button: 'brand',
  },
  Tertiary: { background: brand.base.value, curve: offWhite, text: neutral.white.value, button: 'white' },
}

/** Messages bring their theme from the server; one that isn't known looks like the first. */
export const lookOf = (theme: string): Look =>
  (Object.hasOwn(looks, theme) ? looks[theme] : undefined) ?? looks.Primary

type Split = {
  text: ViewStyle
  picture: ViewStyle
  /** What the words keep free on their right. */
  inset?: number
}

const centred = { right: 0, bottom: 0, justifyContent: 'center' } as const

const splits: Record<MessageTileVariant, Split> = {
  'large image': { text: { width: '50%' }, picture: { ...centred, width: '50%' } },
  'small image': {
    text: { width: '70%' },
    picture: { width: '28%', right: 0, bottom: -30, justifyContent: 'flex-end' },
  },
  'guitar pick': { text: { width: '55%' }, picture: { ...centred, width: '38%' } },
  // The words end before the curve.
  pawprint: {
    text: { width: '50%' },
    inset: 18,
    picture: { ...centred, width: '60%', right: -40, bottom: -30 },
  },
}

/** How a tile's row is shared between the words and the picture, which is pinned to the right. */
export const splitOf = (variant: MessageTileVariant | undefined): Split =>
  (variant && splits[variant]) ?? { text: { width: '50%' }, picture: { ...centred, width: '60%' } }
