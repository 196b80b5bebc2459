import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { View } from '../view/view'
import { Button, type ButtonVariant } from './button'
import type { ButtonTheme } from './button-theme'
import { TextButton } from './text-button'

const themes: ButtonTheme[] = ['brand', 'brandDark', 'subscription', 'promotion', 'white']
const variants: ButtonVariant[] = ['filled', 'outlined', 'ghost']

export default [
  ...variants.map((variant) => ({
    name: variant,
    element: (
      <Stack spacing="sm">
        {themes.map((theme) => (
          <View
            key={theme}
            padding={theme === 'white' ? 'sm' : 'zero'}
            bgColor={theme === 'white' ? colours.brand.dark.value : undefined}
          >
            <Button variant={variant} theme={theme} label="Add to basket" />
          </View>
        ))}
        <Button variant={variant} label="Out of stock" disabled />
        <Button variant={variant} label="Saving" loading />
      </Stack>
    ),
  })),
  {
    name: 'small, natural width, icons',
    element: (
      <Stack spacing="sm" alignItems="flex-start">
        <Button size="small" fullWidth={false} label="Choose a store" iconName="LocationPinOutline" />
        <Button
          size="small"
          fullWidth={false}
          variant="outlined"
          label="See all offers"
          iconName="ArrowRightOutline"
          iconOnRight
        />
        <TextButton fullWidth={false} theme="brandDark" label="Remove" />
        <Button fullWidth={false} label="A" />
        <Button
          label="Change my next delivery and keep the rest of the plan as it is"
          iconName="DeliveryOutline"
        />
      </Stack>
    ),
  },
]
