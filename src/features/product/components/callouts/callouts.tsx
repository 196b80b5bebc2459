import type { ProductCallout } from '@/api/contract/product'
import { Tag, View, type TagProps } from '@/components/design-system'

type Look = Pick<TagProps, 'theme' | 'iconName'>

const looks: Record<string, Look | undefined> = {
  tidewell: { theme: 'subscription', iconName: 'TidewellFill' },
  'Health Plan': { theme: 'brandDark', iconName: 'HealthPlanOutline' },
  Offer: { theme: 'promotion' },
  'Out of stock': { theme: 'oos' },
}

/** The small tags above a product's name. */
export const Callouts = ({ callouts }: { callouts?: ProductCallout[] | null | undefined }) =>
  callouts?.length ? (
    <View row wrap testID="callouts" marginBottom="md" gap="xxs">
      {callouts.map(({ name }) => {
        const look = Object.hasOwn(looks, name) ? looks[name] : undefined
        const testID = `callout-icon-${look?.iconName?.toLowerCase()}`
        return <Tag key={name} label={name} size="small" iconProps={{ testID }} {...look} />
      })}
    </View>
  ) : (
    <View height={36} />
  )
