import { Skeleton, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

const placeholder = [{ width: '100%', height: 50 }] as const satisfies object[]

/** Pounds that all members have raised. */
export function DonationTotal({ total }: { total: number | undefined }) {
  const { t } = useTranslation()
  if (total === undefined) return null
  return (
    <View center>
      <Text variant="subheading">{t('CharityLifelines.preferredCharityRaisedHeader')}</Text>
      <Skeleton isLoading={total === 0} layout={placeholder} containerStyle={{ minWidth: 200 }}>
        <Text type="brand" variant="heading_2" textAlign="center">
          {`£${total.toLocaleString()}`}
        </Text>
      </Skeleton>
    </View>
  )
}
