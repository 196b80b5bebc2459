import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'

import { colours, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

const features = [
  { title: 'Everything for your new puppy', picture: 'puppy', searchTerm: 'puppy' },
  { title: 'Toys that keep them busy', picture: 'cats', searchTerm: 'toys' },
  { title: 'Treats for good dogs', picture: 'dogs', searchTerm: 'dog treats' },
]

export function Featured({ onPress }: { onPress: (searchTerm: string) => void }) {
  const { t } = useTranslation()
  return (
    <View style={styles.section}>
      <Text type="brand" variant="heading_2" role="heading" aria-level={2}>
        {t('Home.exploreMoreTitle')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        <View style={styles.row}>
          {features.map(({ title, picture, searchTerm }) => (
            <Pressable
              key={title}
              role="button"
              aria-label={title}
              onPress={() => onPress(searchTerm)}
              style={({ pressed }) => [styles.card, pressed && styles.pressed]}
            >
              <Image
                source={{ uri: `${config.CDN_BASE_URL}images/banners/${picture}.png` }}
                style={styles.picture}
                alt=""
              />
              <View style={styles.words}>
                <Text semiBold>{title}</Text>
              </View>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  // The strip runs to the edges of the screen.
  strip: { marginHorizontal: -16 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  card: {
    width: 240,
    borderRadius: 16,
    backgroundColor: colours.neutral.white.value,
    boxShadow: '0 2px 8px rgba(0, 40, 40, 0.1)',
  },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', height: 150, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  words: { padding: 16 },
})
