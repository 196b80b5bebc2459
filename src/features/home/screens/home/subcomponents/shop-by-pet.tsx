import { Image, Pressable, StyleSheet, View } from 'react-native'

import { colours, Text } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'
import { config } from '@/platform/config'

const { categories } = colours

const pets = [
  { name: 'Dogs', picture: 'dog', colour: categories.whale.value },
  { name: 'Cats', picture: 'cat', colour: categories.beetle.value },
  { name: 'Small pets', picture: 'small-animal', colour: categories.labrador.value },
  { name: 'Birds', picture: 'bird', colour: categories.robin.value },
  { name: 'Fish', picture: 'fish', colour: categories.whale.value },
  { name: 'Reptiles', picture: 'reptile', colour: categories.labrador.value },
]

export function ShopByPet({ onPress }: { onPress: (name: string) => void }) {
  const { t } = useTranslation()
  return (
    <View style={styles.section}>
      <Text type="brand" variant="heading_2" role="heading" aria-level={2}>
        {t('ExploreNav.shopByPet')}
      </Text>
      <View style={styles.grid}>
        {pets.map(({ name, picture, colour }) => (
          <Pressable
            key={name}
            role="button"
            aria-label={name}
            onPress={() => onPress(name)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <Image
              source={{ uri: `${config.CDN_BASE_URL}images/${picture}-avatar.png` }}
              style={[styles.picture, { backgroundColor: colour }]}
              alt=""
            />
            <Text variant="caption" semiBold textAlign="center">
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  tile: { width: `${100 / 3}%`, alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  picture: { width: 96, height: 96, borderRadius: 48 },
})
