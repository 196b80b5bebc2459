import { StyleSheet } from 'react-native'

import type { OfferCardItem } from '@/api/contract/content'
import { Button, colours, getTheme, Image, Text, View } from '@/components/design-system'
import { useOffers } from '@/features/content/use-offers'

/** A tall card with an offer, whose button opens the products that it covers. */
export function OfferCardBlock({ data }: { data: OfferCardItem }) {
  const { theme, themeVariant, image, title, bodyText, callToAction } = data
  const { navigateToProductLister } = useOffers()
  return (
    <View style={styles.card} testID="offer-card">
      <Image source={{ uri: image.url }} alt={image.altText} style={styles.picture} />
      <View style={styles.words}>
        <Text variant="subheading" semiBold>
          {title}
        </Text>
        <Text regular style={{ marginTop: 12 }}>
          {bodyText}
        </Text>
      </View>
      <Button
        size="small"
        theme="promotion"
        fullWidth={false}
        label={callToAction.buttonText ?? ''}
        labelStyles={{ color: getTheme(theme, themeVariant).cta.text.value }}
        onPress={() => navigateToProductLister(callToAction.searchTerm)}
        testID="offer-card-block-cta"
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    aspectRatio: 8 / 11,
    alignItems: 'flex-start',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colours.neutral.smoke.value,
    backgroundColor: colours.neutral.white.value,
  },
  picture: { width: '100%', height: '50%', borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  words: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 20 },
  button: { alignSelf: 'flex-start', marginLeft: 16, marginBottom: 20 },
})
