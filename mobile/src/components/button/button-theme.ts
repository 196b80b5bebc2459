import { colours } from '../../tokens/colours'

const { brand, subscription, promotion, neutral } = colours

const row = (colour: string, text: string = neutral.white.value, hover = colour) => ({
  filled: { background: colour, text, hover },
  outlined: { border: colour, text: colour },
  ghost: { text: colour },
})

/** The colours of a button, by theme and variant. */
export const buttonTheme = {
  brand: row(brand.base.value, neutral.white.value, brand.hover.value),
  brandDark: row(brand.dark.value),
  subscription: row(subscription.base.value, neutral.white.value, subscription.hover.value),
  promotion: row(promotion.base.value, neutral.white.value, promotion.hover.value),
  black: row(brand.dark.value),
  white: row(neutral.white.value, brand.dark.value),
  disabled: row(neutral.silver.value),
}

export type ButtonTheme = Exclude<keyof typeof buttonTheme, 'disabled'>
