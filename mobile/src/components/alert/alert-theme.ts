import { colours } from '../../tokens/colours'

const { brand, error, warning, subscription, health } = colours

const look = (background: { value: string }, icon: { value: string }) => ({
  background: background.value,
  iconColor: icon.value,
  borderRadius: 4,
})

export const alertTheme = {
  success: look(brand.light, brand.base),
  error: look(error.light, error.base),
  warning: look(warning.light, brand.dark),
  subscription: look(subscription.light, subscription.base),
  healthPlan: look(health.base, brand.dark),
}

export type AlertTheme = keyof typeof alertTheme
