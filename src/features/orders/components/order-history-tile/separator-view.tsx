import { colours, View } from '@/components/design-system'

export const SeparatorView = () => <View fullWidth height={1} bgColor={colours.neutral.smoke.value} />
