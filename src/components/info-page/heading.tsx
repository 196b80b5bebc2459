import { Text, type TextProps } from '@/components/design-system'

/** The title of a page's band. */
export const Heading = ({ variant = 'heading_2', ...props }: TextProps) => (
  <Text type="brand" variant={variant} accessibilityRole="header" {...props} />
)
