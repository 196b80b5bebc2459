import { StyleSheet } from 'react-native'

import { colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type ResultsForProps = {
  term: string
  /** What is shown when nothing was searched for. */
  title: string
  count: number | undefined
}

/** Tells what was searched for, and how much there is of it. */
export function ResultsFor({ term, title, count }: ResultsForProps) {
  const { t } = useTranslation()
  const isSearch = term !== '*'
  if (!isSearch && !title) return null
  return (
    <View column="shop" paddingHorizontal="lg" paddingTop="lg" alignItems="flex-start" gap="md">
      <Text variant="subheading" accessibilityRole="header" testID="search-results-for">
        {isSearch ? `${t('Search.resultsFor')} ` : null}
        <Text variant="subheading" bold>
          {isSearch ? `“${term}”` : title}
        </Text>
      </Text>
      <View style={[styles.count, count === undefined && styles.unknown]} testID="products-count-button">
        <Text variant="caption" bold color={colours.brand.dark.value}>
          {t('Search.productsButton', { count: count ?? 0 })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // It keeps its room while the answer is on its way.
  unknown: { opacity: 0 },
  count: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.brand.dark.value,
  },
})
