import { FormProvider, type UseFormReturn } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import illustration from '@/assets/images/dont-forget-your-order.png'
import { colours, Image, RoundedView, spacing, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { OrderFinderForm } from './order-finder-form'
import type { OrderFinderValues } from './use-order-finder-form'

type OrderSearchProps = {
  form: UseFormReturn<OrderFinderValues>
  onSubmit: () => void
  shouldShowWismo: boolean
  isLoading: boolean
}

const panel = colours.flavours['warm-grey'].value

const styles = StyleSheet.create({
  band: { backgroundColor: colours.flavours['off-white'].value, paddingTop: spacing.xxl },
  curve: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  illustration: { width: 300, height: 160, alignSelf: 'center', marginTop: spacing.lg },
  form: { backgroundColor: panel, paddingHorizontal: spacing.lg, paddingBottom: spacing.mega },
  fields: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingTop: spacing.xxl },
})

export function OrderSearch({ form, onSubmit, shouldShowWismo, isLoading }: OrderSearchProps) {
  const { t } = useTranslation()
  return (
    <FormProvider {...form}>
      <View style={styles.band} testID="where-is-my-order">
        {/* First, so that it lies behind the heading: on a wide screen the curve is high. */}
        <RoundedView curvePosition="top" containerStyle={styles.curve} style={{ backgroundColor: panel }} />
        {shouldShowWismo ? (
          <Text type="brand" variant="heading_1" textAlign="center" accessibilityRole="header">
            {t('Support.WhereIsMyOrder.title')}
          </Text>
        ) : null}
        <Image source={illustration} contentFit="contain" style={styles.illustration} />
      </View>
      {shouldShowWismo ? (
        <View style={styles.form}>
          <View style={styles.fields}>
            <OrderFinderForm onSubmit={onSubmit} isLoading={isLoading} />
          </View>
        </View>
      ) : null}
    </FormProvider>
  )
}
