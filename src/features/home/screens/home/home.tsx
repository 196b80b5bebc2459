import { ScrollView, StyleSheet, View } from 'react-native'

import { colours } from '@/components/design-system'
import { SearchOverlay } from '@/features/search/components/search-overlay/search-overlay'

import { useHome } from './hooks/use-home'
import { Featured } from './subcomponents/featured'
import { ShopByPet } from './subcomponents/shop-by-pet'
import { Welcome } from './subcomponents/welcome'

export function HomeScreen() {
  const { firstName, isSignedIn, openSignIn, search } = useHome()
  return (
    <View style={styles.screen}>
      <ScrollView testID="home-screen">
        <View style={styles.content}>
          <Welcome firstName={firstName} isSignedIn={isSignedIn} onSignInPress={openSignIn} />
          <ShopByPet onPress={(name) => search(name)} />
          <Featured onPress={(searchTerm) => search(searchTerm)} />
        </View>
      </ScrollView>
      <SearchOverlay />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.flavours['off-white'].value },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 32, padding: 16, paddingBottom: 40 },
})
